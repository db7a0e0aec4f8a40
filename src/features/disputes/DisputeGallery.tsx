import { useState } from 'react';
import { Pressable } from 'react-native';

import { t } from '@/core/texts/i18n';
import { fixProtocolRelativeUrl } from '@/store/fixProtocolRelativeUrl';
import { Carousel } from '@/ui/photos/Carousel';
import { ImageViewer } from '@/ui/photos/ImageViewer';
import { Photo } from '@/ui/photos/Photo';
import { colors, radii } from '@/ui/theme/theme';

interface Props {
  images: string[];
  side: number;
}

/** The customer's pictures, one at a time; a tap shows them over the whole screen. */
export function DisputeGallery({ images, side }: Props) {
  const [opened, setOpened] = useState<number>();
  const pictures = images.map(fixProtocolRelativeUrl);
  return (
    <>
      <Carousel
        loop
        count={pictures.length}
        width={side}
        height={side}
        activeDotColor={colors.green}
        layout={{ borderRadius: radii.field, overflow: 'hidden' }}
        renderPage={(index) => (
          <Pressable
            role="button"
            aria-label={t('chats.photo_label')}
            onPress={() => setOpened(index)}
            testID={`btn_dispute_photo_${index}`}
          >
            <Photo uri={pictures[index]} sign="dots" style={{ width: side, height: side }} />
          </Pressable>
        )}
      />
      {opened !== undefined && (
        <ImageViewer images={pictures} initialIndex={opened} onClose={() => setOpened(undefined)} />
      )}
    </>
  );
}
