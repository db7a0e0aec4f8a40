import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { updateApp } from '@/core/start/updateApp';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { updater } from '@/store/updater/selectors';
import { Button } from '@/ui/buttons/Button';
import { UpdateApp } from '@/ui/pictures/UpdateApp';
import { Card } from '@/ui/sections/Card';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

/** Whether there is a newer version, and the way to it. */
export function UpdateCard() {
  const { hasNew } = useAppSelector(updater);
  return (
    <Card>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text kind="h3">{t(hasNew ? 'system_info.lets_update_title' : 'system_info.updated_title')}</Text>
          <Text kind="d2" color={colors.quietText}>
            {t(hasNew ? 'system_info.lets_update_desc' : 'system_info.updated_desc')}
          </Text>
        </View>
        {hasNew ? (
          <UpdateApp width={rem(5)} />
        ) : (
          <View aria-hidden>
            <FontAwesome name="check-circle" size={rem(2.6)} color={colors.green} />
          </View>
        )}
      </View>
      {!!hasNew && (
        <Button
          size="S"
          look={{ text: colors.white, ground: colors.black }}
          title={t('system_info.update')}
          paddingHorizontal={spaces.xl}
          onPress={updateApp}
          layout={styles.update}
          testID="btn_update"
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  texts: { flex: 1, gap: spaces.xs },
  update: { alignSelf: 'flex-end' },
});
