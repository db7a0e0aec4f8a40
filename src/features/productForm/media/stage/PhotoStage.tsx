import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { ProductPhoto } from '@/store/products/types';
import { Photo } from '@/ui/photos/Photo';
import { colors, radii, rem } from '@/ui/theme/theme';

import { Stage, type StageProps } from './Stage';
import { StageNote } from './StageNote';

interface Props extends StageProps {
  photo: ProductPhoto;
  onCrop: () => void;
  onReplace: () => void;
  /** The only photo can't be removed. */
  onRemove?: () => void;
}

export const PhotoStage = ({ photo, onCrop, onReplace, onRemove, ...stage }: Props) => (
  <Stage
    {...stage}
    left={[
      { icon: 'delete-outline', label: t('photo.delete'), onPress: onRemove, testID: 'btn_photo_remove' },
    ]}
    right={[
      { icon: 'crop', label: t('cropper.title'), onPress: onCrop, testID: 'btn_photo_crop' },
      { icon: 'autorenew', label: t('photo.change'), onPress: onReplace, testID: 'btn_photo_replace' },
    ]}
  >
    <Photo uri={photo.path} sign="dots" style={styles.fill} />
    {photo.hasSizeError && (
      // A cropped photo is small enough.
      <Pressable disabled={stage.disabled || !!stage.onEdit} onPress={onCrop} style={styles.failed}>
        <StageNote
          icon={<MaterialIcons name="error-outline" size={rem(1.4)} color={colors.white} />}
          title={t('product.photo_size_error_subtitle')}
          text={t('product.photo_size_error_title')}
        />
      </Pressable>
    )}
  </Stage>
);

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  failed: {
    ...StyleSheet.absoluteFill,
    borderWidth: 3,
    borderRadius: radii.card,
    borderColor: colors.error,
  },
});
