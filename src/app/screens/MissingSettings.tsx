import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isAPIConfigFetching, isAPIConfigReady } from '@/store/setting/selectors';
import * as settingActions from '@/store/setting/settingActions';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/texts/Text';
import { rem, spaces } from '@/ui/theme/theme';

/** Says why a start doesn't go on: its first question got no answer. It is asked again by itself, or by a press. */
export function MissingSettings() {
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(isAPIConfigFetching);
  const isMissing = useAppSelector((state) => !isAPIConfigReady(state));
  const [hasFailed, setFailed] = useState(false);
  const [wasFetching, setWasFetching] = useState(isFetching);
  if (wasFetching !== isFetching) {
    setWasFetching(isFetching);
    if (!isFetching) setFailed(isMissing);
  }

  if (!hasFailed || !isMissing) return null;
  return (
    <View role="alert" style={styles.box}>
      <Text kind="h3" bold centered>
        {`${t('net.error_title')}!`}
      </Text>
      <Text centered>{t('net.error_text')}</Text>
      <Button
        kind="outlined"
        title={t('net.retry')}
        loading={isFetching}
        onPress={() => dispatch(settingActions.fetchInfo())}
        testID="btn_start_retry"
        layout={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: '36%', left: 0, right: 0, gap: spaces.s, paddingHorizontal: rem(2) },
  button: { marginTop: spaces.s },
});
