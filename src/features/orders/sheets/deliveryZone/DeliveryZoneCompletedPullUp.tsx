import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { TextNameIn } from '@/core/texts/TextKey';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { getZonesInstructionsLink, getZonesSettingsLink } from '@/store/shop/selectors';
import type { FontAwesomeName } from '@/ui/theme/iconNames';
import { Button } from '@/ui/buttons/Button';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';
import { useCopy } from '@/ui/texts/useCopy';

import { DeliveryZonePicture } from '../../pictures/DeliveryZonePicture';

const text = (key: TextNameIn<'empty_reg_steps.delivery_set'>) => t(`empty_reg_steps.delivery_set.${key}`);

const { REG_DELIVERY_ZONE_COMPLETED } = PullUp.UID;

/** The first zone is saved; further ones are drawn on the website. */
export function DeliveryZoneCompletedPullUp() {
  const { hide } = usePullUp();
  return (
    <PullUp.Component
      fillAll
      uid={REG_DELIVERY_ZONE_COMPLETED}
      renderBtns={() => (
        <Button
          title={t('common.close')}
          layout={styles.button}
          onPress={() => void hide(REG_DELIVERY_ZONE_COMPLETED)}
          testID="btn_zone_done"
        />
      )}
    >
      <ZoneCompleted />
    </PullUp.Component>
  );
}

function ZoneCompleted() {
  const settingsLink = useAppSelector(getZonesSettingsLink);
  const instructionsLink = useAppSelector(getZonesInstructionsLink);
  const { isCopied, copy } = useCopy();
  return (
    <View style={styles.page}>
      <DeliveryZonePicture isDone width={rem(11)} />
      <Text kind="h3" centered role="heading">
        {text('title')}
      </Text>
      <Text centered>{text('desc')}</Text>
      <IconLink
        icon={isCopied ? 'check' : 'copy'}
        title={text(isCopied ? 'copied_link_btn' : 'copy_link_btn')}
        color={colors.greenText}
        onPress={() => {
          if (settingsLink) void copy(settingsLink);
        }}
        testID="btn_zone_copy"
      />
      <Text kind="h2" centered style={styles.subtitle}>
        {t('zones_modal.subtitle_2')}
      </Text>
      <Text centered>{text('tutorial_desc')}</Text>
      <IconLink
        icon="play-circle"
        title={text('tutorial_title')}
        color={colors.blue}
        onPress={() => void links.open(instructionsLink)}
        testID="btn_zone_guide"
      />
    </View>
  );
}

interface IconLinkProps {
  icon: FontAwesomeName;
  title: string;
  color: string;
  onPress: () => void;
  testID: string;
}

const IconLink = ({ icon, title, color, onPress, testID }: IconLinkProps) => (
  <Touchable feedback="fade" onPress={onPress} style={styles.link} testID={testID}>
    <FontAwesome name={icon} size={rem(1.3)} color={color} />
    <Text bold color={color} style={styles.linkTitle}>
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: spaces.m, paddingHorizontal: rem(1) },
  subtitle: { marginTop: spaces.l },
  button: { margin: spaces.l },
  link: { minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  linkTitle: { flexShrink: 1 },
});
