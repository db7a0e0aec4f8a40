import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { PickedVideo, ProductPhoto, StoredVideo } from '@/store/products/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Photo } from '@/ui/photos/Photo';
import { Spinner } from '@/ui/states/Spinner';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { AnglePicture } from './AnglePicture';
import { ANGLES } from './angles';
import { MediaThumb } from './MediaThumb';
import { thumbSide } from './thumbSide';
import { useCarrying } from './useCarrying';

interface Props {
  images: ProductPhoto[];
  active: number | 'video';
  video?: Pick<PickedVideo, 'path'> | StoredVideo;
  isUploading: boolean;
  disabled?: boolean;
  onChoose: (item: number | 'video') => void;
  /** A photo was carried to another place; where they are only shown, none can be. */
  onMove?: (from: number, to: number) => void;
  onAddPhoto: () => void;
  /** There is no second video while one is on its way. */
  onAddVideo?: () => void;
}

/** All photos and the video in a row, and after them what customers would like to see, too. */
export function MediaThumbs(props: Props) {
  const { images, active, video, isUploading, disabled, onChoose, onMove, onAddPhoto, onAddVideo } = props;
  const carrying = useCarrying({
    count: images.length,
    step: thumbSide + spaces.s,
    onMove: onMove ?? ignore,
  });
  if (images.length === 0 && !video) {
    return (
      onAddVideo && (
        <Touchable disabled={disabled} onPress={onAddVideo} style={styles.wide} testID="btn_video_add">
          <MaterialIcons name="videocam" size={rem(1.4)} color={colors.greenText} />
          <Text bold color={colors.greenText}>
            {t('product.video_btn_long')}
          </Text>
        </Touchable>
      )
    );
  }
  const preview = video && !isUploading && 'preview_url' in video ? video.preview_url : undefined;
  return (
    <ScrollView
      horizontal
      scrollEnabled={!carrying.isCarrying}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      <View {...carrying.handlers} style={[styles.row, images.length === 0 && styles.absent]}>
        {images.map(({ path, hasSizeError }, index) => (
          <MediaThumb
            key={path}
            label={`${index + 1}`}
            color={hasSizeError ? colors.error : colors.green}
            isActive={index === active}
            shift={carrying.shiftOf(index)}
            onPress={() => onChoose(index)}
            onLongPress={onMove && !disabled ? () => carrying.lift(index) : undefined}
            onPressOut={carrying.drop}
            testID={`photo_${index}`}
          >
            <Photo uri={path} style={styles.picture} />
            {hasSizeError && (
              <View style={styles.veil}>
                <MaterialIcons name="error" size={rem(1.6)} color={colors.white} />
              </View>
            )}
          </MediaThumb>
        ))}
      </View>
      {video && (
        <MediaThumb
          label={t('product.video_warn_modal_title')}
          color={colors.green}
          isActive={active === 'video'}
          onPress={() => onChoose('video')}
          testID="video_thumb"
        >
          {!!preview && <Photo uri={preview} style={styles.picture} />}
          <View style={[styles.film, !!preview && styles.filmAside]}>
            {isUploading ? (
              <Spinner />
            ) : (
              <MaterialIcons name="videocam" size={rem(preview ? 1 : 1.8)} color={colors.white} />
            )}
          </View>
        </MediaThumb>
      )}
      {ANGLES.slice(images.length).map(({ name, title }) => (
        <Touchable
          key={name}
          aria-label={`${t('product_fields.add_photo')}: ${t(title)}`}
          disabled={disabled}
          feedback="fade"
          onPress={onAddPhoto}
          style={[styles.place]}
          testID={`btn_photo_add_${name}`}
        >
          <View style={styles.example}>
            <AnglePicture name={name} width={thumbSide} />
          </View>
          <Text kind="d3" bold centered color={colors.greenText} numberOfLines={2} style={styles.invitation}>
            {t('product_fields.add_photo')}
          </Text>
        </Touchable>
      ))}
      {!video && onAddVideo && (
        <Touchable
          aria-label={t('product.video_btn_long')}
          disabled={disabled}
          feedback="fade"
          onPress={onAddVideo}
          style={[styles.place]}
          testID="btn_video_add"
        >
          <MaterialIcons name="videocam" size={rem(1.8)} color={colors.greenText} />
          <Text kind="d3" bold centered color={colors.greenText}>
            {t('product.video_btn_short')}
          </Text>
        </Touchable>
      )}
    </ScrollView>
  );
}

const ignore = () => undefined;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.s },
  absent: { display: 'none' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(213, 49, 31, 0.45)',
  },
  film: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000',
  },
  filmAside: {
    top: undefined,
    left: undefined,
    padding: spaces.xs,
    borderTopLeftRadius: radii.field,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  place: {
    width: thumbSide,
    height: thumbSide,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.green,
    borderRadius: radii.card,
    overflow: 'hidden',
  },
  example: { ...StyleSheet.absoluteFill, opacity: 0.25 },
  invitation: { paddingHorizontal: 2 },
  wide: {
    minHeight: rem(3.2),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.s,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.green,
    borderRadius: radii.card,
  },
});
