import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KitPage } from '@/app/developer/kit/KitPage';
import { LogsPullUp } from '@/app/developer/LogsPullUp';
import { envConfig } from '@/core/config/envConfig';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

const capitalise = (text: string) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

/** The badge over every screen of a developers' build, which opens their sheet. */
export function DevOverlayButton() {
  const { show } = usePullUp();
  const [isKitShown, setKitShown] = useState(false);
  return (
    <>
      {isKitShown && (
        <View style={styles.kit}>
          <KitPage />
          <ButtonKit.Submit title="Close" onPress={() => setKitShown(false)} layout={styles.close} />
        </View>
      )}
      <Touchable
        feedback="fade"
        height={rem(1.5)}
        onPress={() => show(PullUp.UID.LOGS)}
        style={styles.badge}
        testID="btn_developer"
      >
        <Text kind="d3" color={colors.white}>
          {capitalise(envConfig.appConfigMode) || 'Dev'}
        </Text>
      </Touchable>
      <LogsPullUp onShowKit={() => setKitShown(true)} />
    </>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: rem(3),
    alignSelf: 'center',
    zIndex: 9999,
    height: rem(1.5),
    justifyContent: 'center',
    paddingHorizontal: spaces.s,
    borderRadius: radii.button,
    backgroundColor: 'rgba(214, 0, 160, 0.6)',
  },
  kit: { ...StyleSheet.absoluteFill, zIndex: 9997, backgroundColor: colors.white },
  close: { position: 'absolute', right: spaces.l, bottom: spaces.l },
});
