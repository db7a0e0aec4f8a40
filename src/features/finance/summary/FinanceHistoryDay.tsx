import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { getDayByDate, getTime24, getTimeAmPM } from '@/core/time/time';
import type { FinanceHistoryDay as Day, FinanceHistoryEntry } from '@/store/financeNew/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, sizes, spaces } from '@/ui/theme/theme';

import { describeEntry, type Explanation } from './describeEntry';

interface Props {
  day: Day;
  /** The marketplace pays on fixed days: the entries are payments that are settled. */
  isRestricted: boolean;
  onExplain: (id: Explanation) => void;
}

/** What came and went on one day. */
export const FinanceHistoryDay = memo(function FinanceHistoryDay({ day, isRestricted, onExplain }: Props) {
  return (
    <View style={styles.day}>
      <Text bold kind={isRestricted ? 'd2' : 'd1'} role="heading">
        {getDayByDate(day.date)}
      </Text>
      {day.details.map((entry, index) =>
        isRestricted ? (
          <PaymentRow key={index} entry={entry} />
        ) : (
          <EntryRow key={index} entry={entry} onExplain={onExplain} />
        ),
      )}
    </View>
  );
});

const SUM_COLORS = { income: colors.greenText, payout: colors.brownText, loss: colors.error };

function EntryRow({ entry, onExplain }: { entry: FinanceHistoryEntry; onExplain: Props['onExplain'] }) {
  const { state, isDone, kind, explanation } = describeEntry(entry);
  const row = (
    <>
      <View style={styles.texts}>
        <Text>{entry.title}</Text>
        {state && (
          <Text kind="d2" color={isDone ? colors.greenText : colors.quietText}>
            {t(state)}
          </Text>
        )}
      </View>
      <View style={styles.amount}>
        <Price bold value={entry.sum} currency={entry.currency} layout={{ color: SUM_COLORS[kind] }} />
        {!!entry.time && (
          <Text kind="d2" color={colors.quietText}>
            {getTimeAmPM(entry.time)}
          </Text>
        )}
      </View>
    </>
  );
  if (!explanation) return <View style={styles.row}>{row}</View>;
  return (
    <Touchable feedback="fade" onPress={() => onExplain(explanation)} style={styles.row}>
      {row}
    </Touchable>
  );
}

const capitalise = (text: string) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

const PaymentRow = ({ entry }: { entry: FinanceHistoryEntry }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text>{entry.title}</Text>
      {!!entry.paytype && (
        <Text kind="d2" color={colors.quietText}>
          {capitalise(entry.paytype)}
        </Text>
      )}
    </View>
    <View style={styles.amount}>
      <Price
        bold
        value={entry.sum}
        currency={entry.currency}
        // Without its colour a penalty would look earned.
        layout={describeEntry(entry).kind === 'loss' ? { color: SUM_COLORS.loss } : undefined}
      />
      {!!entry.time && (
        <Text kind="d2" color={colors.quietText}>
          {getTime24(entry.time)}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  day: { paddingTop: spaces.l },
  row: {
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingVertical: spaces.s,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  texts: { flex: 1 },
  amount: { alignItems: 'flex-end' },
});
