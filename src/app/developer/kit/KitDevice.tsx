import { useRef, useState } from 'react';
import { View } from 'react-native';

import { KitRow, KitSection } from '@/app/developer/kit/KitSection';
import { photos, type Video } from '@/platform/photos';
import type { MapCamera, MapControl, MapMarker } from '@/platform/maps/types';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { MapView } from '@/ui/map/MapView';
import { Text } from '@/ui/texts/Text';
import { rem } from '@/ui/theme/theme';
import { VideoPlayer } from '@/ui/video/VideoPlayer';

const MIDDLE: MapCamera = { latitude: 39.4699, longitude: -0.3763, zoom: 15 };
const OFFICES: MapMarker[] = Array.from({ length: 24 }, (_, index) => ({
  id: String(index + 1),
  title: `Office ${index + 1}`,
  latitude: MIDDLE.latitude + Math.sin(index * 2.4) * 0.0016 * Math.sqrt(index),
  longitude: MIDDLE.longitude + Math.cos(index * 2.4) * 0.002 * Math.sqrt(index),
}));

const describe = ({ latitude, longitude, zoom }: MapCamera) =>
  `${latitude.toFixed(4)}, ${longitude.toFixed(4)}, zoom ${zoom.toFixed(1)}`;

/** What the kit draws over facilities of the device. */
export const KitDevice = () => (
  <>
    <Maps />
    <Videos />
  </>
);

function Videos() {
  const [video, setVideo] = useState<Video>();
  return (
    <KitSection title="Videos">
      <ButtonKit.Submit
        title="Choose"
        testID="kit_video_choose"
        onPress={() => void photos.pickVideo().then((chosen) => chosen && setVideo(chosen))}
      />
      {video && (
        <View style={{ height: rem(14) }}>
          <VideoPlayer source={video.path} testID="kit_video" />
        </View>
      )}
      {video && <Text>{`${video.duration} s, ${video.size} bytes`}</Text>}
    </KitSection>
  );
}

function Maps() {
  const map = useRef<MapControl>(null);
  const [camera, setCamera] = useState(MIDDLE);
  const [office, setOffice] = useState<string>();
  const choose = (id: string) => {
    const chosen = OFFICES.find((each) => each.id === id);
    setOffice(id);
    if (chosen) map.current?.moveTo({ ...chosen, zoom: 16 });
  };
  return (
    <KitSection title="Maps">
      <View style={{ height: rem(18) }}>
        <MapView
          hasPin
          showsUser
          provider="yandex"
          initialCamera={MIDDLE}
          onRegionChangeComplete={setCamera}
        />
      </View>
      <Text testID="kit_map_middle">{describe(camera)}</Text>
      <View style={{ height: rem(18) }}>
        <MapView
          ref={map}
          provider="google"
          initialCamera={MIDDLE}
          markers={OFFICES.map((each) => (each.id === office ? { ...each, scale: 1.5 } : each))}
          markerImage={require('@/ui/map/officeMarker.png')}
          onMarkerPress={choose}
        />
      </View>
      <KitRow>
        <ButtonKit.Submit title="First office" onPress={() => choose('1')} />
        <Text testID="kit_map_office">{office ? `Office ${office}` : 'None'}</Text>
      </KitRow>
    </KitSection>
  );
}
