import FontAwesome from '@expo/vector-icons/FontAwesome';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { device } from '@/platform/device';
import { getADID, getGoogleADID, getIDFA } from '@/store/adjust/selectors';
import { getAuthID, getAuthToken } from '@/store/auth/selectors';
import { getCentrifugeStatus } from '@/store/centrifuge/selectors';
import { useAppSelector } from '@/store/hooks';
import { getShopID } from '@/store/shop/selectors';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { Text } from '@/ui/texts/Text';
import { useCopy } from '@/ui/texts/useCopy';
import { colors, rem, spaces } from '@/ui/theme/theme';

import { UpdateCard } from './UpdateCard';
import { usePublicIP } from './usePublicIP';

const COPIED = 3000;

const CONNECTION: Record<string, string> = { connected: 'OK', connecting: 'Problems' };

const maskToken = (token: string) => token && `****${token.length > 4 ? token.slice(-4) : ''}`;

const facts = () => ({
  os: `${device.systemName} (${device.systemVersion})`,
  device: device.platform === 'ios' ? device.model : `${device.brand} ${device.model}`.trim(),
  app: `${device.readableVersion} (${device.buildNumber})`,
});

/** What the support wants to know about this phone and this version. */
export function SystemInfoScreen() {
  useScreenHeader({ title: t('system_info.title') });
  const ip = usePublicIP();
  const { isCopied, copy } = useCopy({ shown: COPIED, isRepeatable: true });
  const shopID = useAppSelector(getShopID);
  const userID = useAppSelector(getAuthID);
  const connection = useAppSelector(getCentrifugeStatus);
  const { os, device: phone, app } = facts();
  const rows: [title: string, value: string][] = [
    [t('system_info.ip'), ip],
    [t('system_info.token'), maskToken(useAppSelector(getAuthToken))],
    [t('system_info.os'), os],
    [t('system_info.device'), phone],
    [t('system_info.app'), app],
    ['ADID', useAppSelector(getADID)],
    ['IDFA', useAppSelector(getIDFA)],
    ['GOOGLE ADID', useAppSelector(getGoogleADID)],
    ['Chats mode', `CENT (${CONNECTION[connection] ?? 'Disconnected'})`],
  ];
  const summary = [
    `shop id: ${shopID}`,
    `user id: ${userID}`,
    `ip: ${ip}`,
    `device: ${phone}`,
    `os: ${os}`,
    `app: ${app}`,
  ].join(',\n');

  return (
    <Screen>
      <ScrollView contentContainerStyle={styles.content}>
        <UpdateCard />
        <View style={styles.rows}>
          {rows
            .filter(([, value]) => value)
            .map(([title, value]) => (
              <View key={title}>
                <Text bold>{title}</Text>
                <Text color={colors.quietText} numberOfLines={1}>
                  {value}
                </Text>
              </View>
            ))}
        </View>
        <Button
          kind="text"
          icon={<FontAwesome name={isCopied ? 'check' : 'copy'} size={rem(1.1)} color={colors.greenText} />}
          title={t('system_info.copy')}
          onPress={() => void copy(summary)}
          layout={styles.copy}
          testID="btn_copy_info"
        />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.xl, padding: spaces.l },
  rows: { gap: spaces.m },
  copy: { alignSelf: 'flex-start' },
});
