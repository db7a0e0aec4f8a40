import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { dialogs } from '@/platform/dialogs';
import { useAppSelector } from '@/store/hooks';
import { getVideoUploadingState } from '@/store/products/selectors';
import type { Id, PickedVideo, ProductPhoto, StoredVideo } from '@/store/products/types';
import { useImagePicker } from '@/ui/photos/useImagePicker';
import { spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { EmptyStage } from './media/stage/EmptyStage';
import { PhotoStage } from './media/stage/PhotoStage';
import { VideoStage } from './media/stage/VideoStage';
import { MediaThumbs } from './media/MediaThumbs';
import { ProductPhotoHintPullUp } from './media/ProductPhotoHintPullUp';
import { ProductVideoPullUp } from './media/ProductVideoPullUp';

export type ProductVideo = PickedVideo | StoredVideo | '';

interface Props {
  images: ProductPhoto[];
  video?: ProductVideo;
  /** Whose uploading video shows here. */
  productID?: Id;
  /** An add-on item has one photo and no video. */
  isSingle?: boolean;
  /** A ready-made product is photographed as it stands there. */
  isCameraOnly?: boolean;
  disabled?: boolean;
  /** Takes the photos in their new order and number. Without it they are only shown, and new ones go to `onAdd`. */
  onChange?: (images: ProductPhoto[]) => void;
  onAdd?: (images: ProductPhoto[]) => void;
  onVideo: (video: ProductVideo) => void;
  /** Where photos that are only shown can be changed. */
  onEdit?: () => void;
  /** Where it goes on after new ones, or without them. */
  onFinish?: () => void;
}

const { PRODUCT_FORM_PHOTO_HINT, PRODUCT_FORM_VIDEO_SELECTOR } = PullUp.UID;

/** The photos and the video of a product: one of them large, all of them in a row, and the way to more. */
export function ProductMediaBlock(props: Props) {
  const { images, video, productID, isSingle, isCameraOnly, disabled } = props;
  const { onChange, onAdd, onVideo, onEdit, onFinish } = props;
  const { show } = usePullUp();
  const { openCropper } = useImagePicker();
  const isFocused = useIsFocused();
  const { inProgress, info } = useAppSelector(getVideoUploadingState);
  const isUploading = inProgress && productID !== undefined && String(info.productID) === String(productID);

  const [chosen, setChosen] = useState<number | 'video'>(0);
  const [isReplacing, setReplacing] = useState(false);
  const shownVideo = isUploading ? info.video : video || undefined;
  const hasVideo = !isSingle && !!shownVideo;
  const last = images.length - 1;
  const active = hasVideo && (chosen === 'video' || last < 0) ? 'video' : Math.min(Number(chosen) || 0, last);
  const photo = active === 'video' ? undefined : images[active];

  const askForPhoto = (replaces: boolean) => {
    setReplacing(replaces);
    show(PRODUCT_FORM_PHOTO_HINT);
  };
  const replace = (next: ProductPhoto) => onChange?.(images.map((held) => (held === photo ? next : held)));
  const takePhotos = (photos: ProductPhoto[]) => {
    if (!onChange) onAdd?.(photos);
    else if (isReplacing) replace(photos[0]);
    else {
      onChange([...images, ...photos]);
      setChosen(last + photos.length);
    }
  };
  const move = (from: number, to: number) => {
    const others = images.filter((_photo, index) => index !== from);
    onChange?.([...others.slice(0, to), images[from], ...others.slice(to)]);
    setChosen(to);
  };
  const takeVideo = (next: ProductVideo) => {
    onVideo(next);
    setChosen(next ? 'video' : last);
  };
  const crop = () => photo && openCropper(photo.path, (cropped) => replace({ ...cropped, madeBy: 0 }));

  const remove = () =>
    dialogs.alert(t('product_fields.removePhoto'), undefined, [
      {
        text: t('product_fields.removeConfirm'),
        style: 'destructive',
        onPress: () => onChange?.(images.filter((held) => held !== photo)),
      },
      { text: t('product_fields.removeCancel'), style: 'cancel' },
    ]);
  const removeVideo = () =>
    dialogs.alert(t('product.video_remove_title'), undefined, [
      { text: t('product.video_remove_yes'), style: 'destructive', onPress: () => takeVideo('') },
      { text: t('product.video_remove_no'), style: 'cancel' },
    ]);

  return (
    <View style={styles.block}>
      {active === 'video' && shownVideo ? (
        <VideoStage
          source={'path' in shownVideo ? shownVideo.path : shownVideo.url}
          isUploading={isUploading}
          isNew={'path' in shownVideo}
          disabled={disabled}
          onReplace={inProgress ? undefined : () => show(PRODUCT_FORM_VIDEO_SELECTOR)}
          onRemove={removeVideo}
          onEdit={onEdit}
        />
      ) : photo ? (
        <PhotoStage
          photo={photo}
          disabled={disabled}
          onCrop={crop}
          onReplace={() => askForPhoto(true)}
          onRemove={images.length > 1 ? remove : undefined}
          onEdit={onEdit}
        />
      ) : (
        <EmptyStage disabled={disabled} onAdd={() => askForPhoto(false)} />
      )}
      {!isSingle && (
        <MediaThumbs
          images={images}
          active={active}
          video={shownVideo}
          isUploading={isUploading}
          disabled={disabled}
          onChoose={setChosen}
          onMove={onChange && move}
          onAddPhoto={() => askForPhoto(false)}
          onAddVideo={inProgress ? undefined : () => show(PRODUCT_FORM_VIDEO_SELECTOR)}
        />
      )}
      {isFocused && (
        <>
          <ProductPhotoHintPullUp
            count={images.length}
            isSingle={isSingle || isReplacing}
            isCameraOnly={isCameraOnly}
            onPhotos={takePhotos}
            onFinish={onFinish}
          />
          {!isSingle && <ProductVideoPullUp onVideo={takeVideo} onFinish={onFinish} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: spaces.m } });
