import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { ProductPhoto } from '@/store/products/types';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Photo } from '@/ui/photos/Photo';
import { Spinner } from '@/ui/states/Spinner';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';
import { VideoPlayer } from '@/ui/video/VideoPlayer';

interface StageProps {
  disabled?: boolean;
  /** The photos are only shown here: this leads to where they can be changed. */
  onEdit?: () => void;
}

interface ToolProps {
  icon: ComponentProps<typeof MaterialIcons>['name'];
  label: string;
  disabled?: boolean;
  onPress?: () => void;
  testID: string;
}

const Tool = ({ icon, label, ...press }: ToolProps) =>
  press.onPress && (
    <Touchable {...press} aria-label={label} feedback="fade" style={styles.tool}>
      <MaterialIcons name={icon} size={rem(1.2)} color={colors.white} />
    </Touchable>
  );

/** The large picture, with what can be done to it at its edges. */
function Stage({ children, left, right, disabled, onEdit }: StageProps & StageParts) {
  return (
    <View style={styles.stage}>
      {children}
      {onEdit ? (
        <Button
          kind="light"
          title={t('common.edit')}
          disabled={disabled}
          onPress={onEdit}
          layout={styles.edit}
          testID="btn_media_edit"
        />
      ) : (
        <>
          <View style={[styles.tools, styles.left]}>{left}</View>
          <View style={[styles.tools, styles.right]}>{right}</View>
        </>
      )}
    </View>
  );
}

interface StageParts {
  children: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
}

interface PhotoStageProps extends StageProps {
  photo: ProductPhoto;
  onCrop: () => void;
  onReplace: () => void;
  onRemove?: () => void;
}

export function PhotoStage({ photo, onCrop, onReplace, onRemove, ...stage }: PhotoStageProps) {
  const { disabled } = stage;
  return (
    <Stage
      {...stage}
      left={
        <Tool
          icon="delete-outline"
          label={t('photo.delete')}
          disabled={disabled}
          onPress={onRemove}
          testID="btn_photo_remove"
        />
      }
      right={
        <>
          <Tool
            icon="crop"
            label={t('cropper.title')}
            disabled={disabled}
            onPress={onCrop}
            testID="btn_photo_crop"
          />
          <Tool
            icon="autorenew"
            label={t('photo.change')}
            disabled={disabled}
            onPress={onReplace}
            testID="btn_photo_replace"
          />
        </>
      }
    >
      <Photo uri={photo.path} sign="dots" style={styles.fill} />
      {photo.hasSizeError && (
        <>
          <View style={styles.failed} />
          <Touchable disabled={disabled} feedback="fade" onPress={onCrop} style={styles.strip}>
            <MaterialIcons name="error-outline" size={rem(1.4)} color={colors.white} />
            <View style={styles.stripTexts}>
              <Text kind="d2" bold color={colors.white}>
                {t('product.photo_size_error_subtitle')}
              </Text>
              <Text kind="d3" color={colors.white}>
                {t('product.photo_size_error_title')}
              </Text>
            </View>
          </Touchable>
        </>
      )}
    </Stage>
  );
}

interface VideoStageProps extends StageProps {
  source: string;
  isUploading: boolean;
  onChange?: () => void;
  onRemove: () => void;
}

export function VideoStage({ source, isUploading, onChange, onRemove, ...stage }: VideoStageProps) {
  const { disabled, onEdit } = stage;
  const [isPlaying, setPlaying] = useState(false);
  return (
    <Stage
      {...stage}
      onEdit={isPlaying ? undefined : onEdit}
      left={
        !isPlaying &&
        !onEdit && (
          <Tool
            icon="delete-outline"
            label={t('common.delete')}
            disabled={disabled}
            onPress={onRemove}
            testID="btn_video_remove"
          />
        )
      }
      right={
        !isPlaying &&
        !onEdit && (
          <Tool
            icon="autorenew"
            label={t('photo.change')}
            disabled={disabled}
            onPress={onChange}
            testID="btn_video_replace"
          />
        )
      }
    >
      <VideoPlayer source={source} onPlayingChange={setPlaying} testID="product_video" />
      {!isPlaying && !onEdit && (
        <View style={[styles.strip, styles.deaf]}>
          {isUploading && <Spinner />}
          <View style={styles.stripTexts}>
            {isUploading && (
              <Text kind="d2" bold color={colors.white}>
                {t('product.video_uploading_title')}
              </Text>
            )}
            <Text kind="d3" color={colors.white}>
              {t(isUploading ? 'product.video_uploading_desc_progress' : 'product.video_uploading_desc')}
            </Text>
          </View>
        </View>
      )}
    </Stage>
  );
}

export const EmptyStage = ({ disabled, onAdd }: { disabled?: boolean; onAdd: () => void }) => (
  <View style={[styles.stage, styles.empty]}>
    <MaterialIcons name="add-a-photo" size={rem(2.6)} color={colors.green} />
    <Text kind="d2" centered color={colors.quietText}>
      {t('product_fields.emptyPhotosTitle')}
    </Text>
    <Button
      title={t('product_fields.emptyPhotosBtn')}
      disabled={disabled}
      onPress={onAdd}
      testID="btn_photo_add_first"
    />
  </View>
);

const styles = StyleSheet.create({
  stage: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  empty: {
    aspectRatio: 1.3,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.m,
    padding: spaces.l,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.green,
  },
  tools: { position: 'absolute', top: spaces.s, flexDirection: 'row', gap: spaces.s },
  left: { left: spaces.s },
  right: { right: spaces.s },
  tool: {
    width: sizes.touch,
    height: sizes.touch,
    borderRadius: sizes.touch / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  edit: { position: 'absolute', left: spaces.m, right: spaces.m, bottom: spaces.m },
  failed: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    borderWidth: 3,
    borderRadius: radii.card,
    borderColor: colors.error,
  },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    padding: spaces.m,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  stripTexts: { flex: 1 },
  deaf: { pointerEvents: 'none' },
});
