import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { Spinner } from '@/ui/states/Spinner';
import { VideoPlayer } from '@/ui/video/VideoPlayer';

import { Stage, type StageProps } from './Stage';
import { StageNote } from './StageNote';

interface Props extends StageProps {
  source: string;
  isUploading: boolean;
  /** It was picked, and goes out with the product. */
  isNew: boolean;
  /** There is no other video while one is on its way. */
  onReplace?: () => void;
  onRemove: () => void;
}

export function VideoStage({ source, isUploading, isNew, onReplace, onRemove, disabled, onEdit }: Props) {
  const [isPlaying, setPlaying] = useState(false);
  const tools = !isPlaying && {
    onEdit,
    left: [
      {
        icon: 'delete-outline',
        label: t('common.delete'),
        onPress: onRemove,
        testID: 'btn_video_remove',
      } as const,
    ],
    right: [
      {
        icon: 'autorenew',
        label: t('photo.change'),
        onPress: onReplace,
        testID: 'btn_video_replace',
      } as const,
    ],
  };
  return (
    <Stage disabled={disabled} {...tools}>
      <VideoPlayer source={source} onPlayingChange={setPlaying} testID="product_video" />
      {!isPlaying &&
        !onEdit &&
        (isUploading ? (
          <StageNote
            icon={<Spinner />}
            title={t('product.video_uploading_title')}
            text={t('product.video_uploading_desc_progress')}
          />
        ) : (
          isNew && <StageNote text={t('product.video_uploading_desc')} />
        ))}
    </Stage>
  );
}
