import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { i18n, t } from '@/core/texts/i18n';
import { CheckRow } from '@/ui/fields/CheckRow';
import { Text } from '@/ui/texts/Text';
import { spaces } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

interface Props {
  /** Ids of countries. */
  value: string[];
  /** Their names by id. */
  countries: Record<string, string>;
  onSubmit: (value: string[]) => void;
}

const UID = PullUp.UID.EU_REQ_OFFICES;

/** The countries to choose from. Nothing of it counts before "Done". */
export function PermanentEstablishmentsSheet({ value, countries, onSubmit }: Props) {
  const isVisible = usePullUp().isVisible(UID);
  const [chosen, setChosen] = useState(value);
  useChange(isVisible, () => setChosen(value));

  const sorted = Object.entries(countries).sort(([, a], [, b]) => a.localeCompare(b, i18n.language));
  const press = (id: string) =>
    setChosen(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);
  return (
    <PullUp.Component
      uid={UID}
      fillAll
      isFilled
      submitTitle={t('common.done')}
      onSubmit={() => onSubmit(chosen)}
      submitTestID="btn_requisites_offices"
    >
      <View style={styles.content}>
        <Text kind="h3" role="heading">
          {t('requisites_eu.establishments.select_countries')}
        </Text>
        <View>
          {sorted.map(([id, name]) => (
            <CheckRow key={id} hasLine checked={chosen.includes(id)} title={name} onPress={() => press(id)} />
          ))}
        </View>
      </View>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({ content: { gap: spaces.m, paddingHorizontal: spaces.l } });
