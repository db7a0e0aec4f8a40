import { memo, useState, useSyncExternalStore } from 'react';
import { FlatList, Platform, StyleSheet } from 'react-native';

import { redactURL, toSecretFreeJSON } from '@/core/request/redact';
import { networkLog, type LoggedRequest } from '@/platform/http/networkLog';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { Text } from '@/ui/texts/Text';
import { colors, hairline, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

/** Longer answers would hold up the phone. */
const SHOWN_CHARACTERS = 20_000;

const keyOf = ({ id }: LoggedRequest) => String(id);

const pathOf = (url: string) => redactURL(url).replace(/^[a-z]+:\/\/[^/]+/i, '');

function describeState({ status, duration }: LoggedRequest) {
  if (duration === undefined) return 'running';
  return `${status ?? 'no answer'}, ${duration} ms`;
}

const isGood = ({ status = 0, duration }: LoggedRequest) =>
  duration === undefined || (status >= 200 && status < 300);

const Row = memo(function Row({ request }: { request: LoggedRequest }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Touchable feedback="fade" onPress={() => setOpen(!isOpen)} style={styles.row}>
      <Text kind="d3" bold color={isGood(request) ? colors.greenText : colors.error}>
        {`${request.method.toUpperCase()} ${describeState(request)}`}
      </Text>
      <Text kind="d3" selectable={isOpen} numberOfLines={isOpen ? undefined : 2}>
        {pathOf(request.url)}
      </Text>
      {isOpen && (
        <Text kind="d3" selectable style={styles.answer}>
          {toSecretFreeJSON(request.answer, 2).slice(0, SHOWN_CHARACTERS)}
        </Text>
      )}
    </Touchable>
  );
});

/** The requests of this run, the newest first; a press shows the answer. */
export function NetworkLogView() {
  const entries = useSyncExternalStore(networkLog.subscribe, networkLog.getEntries, networkLog.getEntries);
  return (
    <FlatList
      data={[...entries].reverse()}
      keyExtractor={keyOf}
      renderItem={({ item }) => <Row request={item} />}
      ListEmptyComponent={<Text centered>No requests yet</Text>}
      ListFooterComponent={
        entries.length > 0 ? (
          <ButtonKit.Main renderBody={ButtonKit.Text} title="Clear" onPress={networkLog.clear} />
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: spaces.s, borderBottomWidth: hairline, borderColor: colors.line },
  answer: { fontFamily: Platform.select({ ios: 'Menlo', default: 'monospace' }), marginTop: spaces.s },
});
