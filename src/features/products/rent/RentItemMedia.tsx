import FontAwesome from '@expo/vector-icons/FontAwesome';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { VideoSurface } from '@/platform/video/VideoSurface';
import { Touchable } from '@/ui/buttons/Touchable';
import { Carousel } from '@/ui/photos/Carousel';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, screen, sizes, spaces } from '@/ui/theme/theme';

interface Props {
  images: string[];
  /** An address; empty for none. */
  video: string;
  isRented?: boolean;
  goToEdit: () => void;
  /** What a press on a slide does. */
  goToProductRent?: () => void;
  /** As wide as the screen. */
  fullSize?: boolean;
}

/** The side of the square in a list. */
export const MEDIA_SIZE = Math.min(rem(19.85), screen.width - rem(1));

/** The photos of an offer and its video, and the way to what the shop has made of it. */
export function RentItemMedia({ images, video, isRented, goToEdit, goToProductRent, fullSize }: Props) {
  const size = fullSize ? screen.width : MEDIA_SIZE;
  const count = images.length + (video ? 1 : 0);

  const renderSlide = (index: number) => {
    const slide =
      index < images.length ? (
        <Photo sign="mark" uri={images[index]} style={styles.fill} />
      ) : (
        <VideoSurface isAmbient isPlaying source={video} />
      );
    if (!goToProductRent) return slide;
    return (
      <Pressable accessible={false} tabIndex={-1} onPress={goToProductRent} style={styles.fill}>
        {slide}
      </Pressable>
    );
  };

  return (
    <View style={[{ width: size, height: size }, !fullSize && styles.rounded]}>
      {count > 0 && (
        <Carousel lazy={!fullSize} count={count} width={size} height={size} renderPage={renderSlide} />
      )}
      {isRented && (
        <Touchable feedback="fade" onPress={goToEdit} style={styles.edit} testID="btn_rent_edit">
          <Text bold color={colors.white}>
            {t('products.rent.go_to_edit')}
          </Text>
          <FontAwesome name="angle-right" size={rem(1.3)} color={colors.white} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  rounded: { borderRadius: radii.card, overflow: 'hidden' },
  edit: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spaces.l,
    backgroundColor: 'rgba(20, 30, 30, 0.6)',
  },
});
