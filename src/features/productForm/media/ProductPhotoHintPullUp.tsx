import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updatePhotoHint } from '@/store/productPhotoHint/updatePhotoHint';
import { isShouldShowProductPhotoHint } from '@/store/productPhotoHint/selectors';
import type { ProductPhoto } from '@/store/products/types';
import { Button } from '@/ui/buttons/Button';
import { CheckRow } from '@/ui/fields/CheckRow';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, screen, spaces } from '@/ui/theme/theme';
import { AccessDeniedPullUp } from '@/ui/windows/AccessDeniedPullUp';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { AnglePicture } from './AnglePicture';
import { ANGLES } from './angles';
import { countPhotosLeft } from './photoRules';
import { useProductPhotos, type PhotoSource } from './useProductPhotos';

interface Props {
  /** How many photos the product has. */
  count: number;
  /** One photo is asked for: it takes the place of another, or there is only one. */
  isSingle?: boolean;
  /** A ready-made product is photographed as it stands there. */
  isCameraOnly?: boolean;
  /** Shows once what good photos are. */
  hasIntroduction?: boolean;
  onPhotos: (photos: ProductPhoto[]) => void;
  /** Where it goes on when the sheet has left. With it the photos can be skipped. */
  onFinish?: () => void;
}

const UID = PullUp.UID.PRODUCT_FORM_PHOTO_HINT;

/** Asks for photos of a product, and shows from where to take the next one. */
export function ProductPhotoHintPullUp(props: Props) {
  const { count, isSingle, isCameraOnly, hasIntroduction, onPhotos, onFinish } = props;
  const { hide } = usePullUp();
  const isWanted = useAppSelector(isShouldShowProductPhotoHint);
  // The choice "not again" is for the next time: the examples don't go from under the finger.
  const [isIntroductionOpen, setIntroductionOpen] = useState(!!hasIntroduction && isWanted);
  const [denied, setDenied] = useState<PhotoSource>();

  const finish = () => hide(UID).then(onFinish);
  const getPhotos = useProductPhotos({
    limit: isSingle ? 1 : countPhotosLeft(count),
    isSingle,
    onDenied: setDenied,
    onPhotos(photos) {
      onPhotos(photos);
      void finish();
    },
  });

  if (denied) {
    return (
      <AccessDeniedPullUp
        uid={UID}
        showDeniedCameraModal={denied === 'camera'}
        showDeniedGalleryModal={denied === 'gallery'}
        onLeave={() => setDenied(undefined)}
      />
    );
  }

  const isFull = !isSingle && countPhotosLeft(count) === 0;
  return (
    <PullUp.Component
      uid={UID}
      fillAll
      closeTestID="btn_photo_hint_close"
      renderBtns={() => (
        <View style={styles.buttons}>
          {!isIntroductionOpen ? (
            <View style={styles.row}>
              {!isCameraOnly && (
                <Button
                  kind="outlined"
                  title={t('common.photo_from_gallery')}
                  icon={<FontAwesome name="picture-o" size={rem(1)} color={colors.greenText} />}
                  disabled={isFull}
                  onPress={() => getPhotos('gallery')}
                  layout={styles.button}
                  testID="btn_photo_gallery"
                />
              )}
              <Button
                title={t('common.photo_from_camera')}
                icon={<FontAwesome name="camera" size={rem(1)} color={colors.white} />}
                disabled={isFull}
                onPress={() => getPhotos('camera')}
                layout={styles.button}
                testID="btn_photo_camera"
              />
            </View>
          ) : (
            <Button
              title={t('product.photoHintModalSubmit')}
              onPress={() => setIntroductionOpen(false)}
              testID="btn_photo_upload"
            />
          )}
          {onFinish && (
            <Button kind="text" title={t('common.skip')} onPress={finish} testID="btn_photo_skip" />
          )}
        </View>
      )}
    >
      {isSingle || !isIntroductionOpen ? <NextAngle count={count} /> : <Introduction isWanted={isWanted} />}
    </PullUp.Component>
  );
}

/** The product by itself comes first; who holds it may follow. */
const NextAngle = ({ count }: { count: number }) => {
  const angle = ANGLES[count ? Math.min(count, ANGLES.length - 1) : 1];
  return (
    <PullUp.Page title={t('product.photoHintModalTitleRec')} layout={styles.page}>
      <View style={styles.picture}>
        <AnglePicture name={angle.name} width={PICTURE} />
      </View>
      <Text bold centered>
        {t(angle.title)}
      </Text>
      <Text kind="d2" centered color={colors.quietText}>
        {t('product.photohintmodaldesc_size')}
      </Text>
    </PullUp.Page>
  );
};

function Introduction({ isWanted }: { isWanted: boolean }) {
  const dispatch = useAppDispatch();
  return (
    <PullUp.Page title={t('product.photoHintModalTitle')}>
      <Text color={colors.quietText}>{t('product.photoHintModalDesc')}</Text>
      <View style={styles.examples}>
        {ANGLES.map(({ name, title }) => (
          <View key={name} style={styles.example}>
            <View style={styles.picture}>
              <AnglePicture name={name} width={EXAMPLE} />
            </View>
            <Text kind="d3" centered>
              {t(title)}
            </Text>
          </View>
        ))}
      </View>
      <CheckRow
        checked={!isWanted}
        title={t('product.photoHintModalHide')}
        onPress={() => dispatch(updatePhotoHint())}
        testID="check_photo_hint_hide"
      />
    </PullUp.Page>
  );
}

const PICTURE = Math.min(screen.width * 0.7, screen.height * 0.42);
const EXAMPLE = (screen.width - 2 * spaces.l - 2 * spaces.m) / 3;

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  picture: { borderRadius: radii.card, overflow: 'hidden' },
  examples: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.m },
  example: { width: Math.floor(EXAMPLE), gap: spaces.xs },
  buttons: { padding: spaces.l, gap: spaces.s },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.m },
  // Each as wide as its words: both then fit into one line.
  button: { flexGrow: 1 },
});
