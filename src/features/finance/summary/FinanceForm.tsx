import FontAwesome from '@expo/vector-icons/FontAwesome';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import type { TextKey } from '@/core/texts/TextKey';
import { getFinanceDetails, getFinanceRestrictionData } from '@/store/financeNew/selectors';
import { useAppSelector } from '@/store/hooks';
import { getUserCurrency } from '@/store/userNew/selectors';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

import { canAskForPayout } from '../withdrawal/payoutRules';
import type { Explanation } from './describeEntry';

const { FINANCE_PAYMENT_DAYS, FINANCE_MARKETPLACE_DEPOSIT_INFO } = PullUp.UID;

/** What the shop holds with the marketplace, and when it gets it. */
export function FinanceForm({ onExplain }: { onExplain: (id: Explanation) => void }) {
  const { navigate } = useAppNavigation();
  const { show } = usePullUp();
  const details = useAppSelector(getFinanceDetails);
  const restriction = useAppSelector(getFinanceRestrictionData);
  return (
    <View style={styles.form}>
      <View style={styles.top}>
        <Figure caption="finance.on_your_account" value={details.balance} isLarge />
        {canAskForPayout(details, restriction) && (
          <Button
            kind="outlined"
            size="S"
            title={t('finance.withdraw_money')}
            onPress={() => navigate('Withdrawal')}
            testID="btn_finance_withdraw"
          />
        )}
      </View>
      {restriction.isActive ? (
        <PaymentDays onExplain={() => show(FINANCE_PAYMENT_DAYS)} />
      ) : (
        <View style={styles.columns}>
          <Figure
            caption="finance.frozen"
            value={details.frozenBalance}
            help={<Help about="finance.frozen" onPress={() => onExplain('LOCKED_ACCOUNT')} />}
          />
          <Figure caption="finance.earned_per_moth" value={details.earnedPerMonth} />
        </View>
      )}
      {details.is_marketplace && (
        <Figure
          caption="finance.marketplace_title"
          value={details.deposit}
          help={
            <Help about="finance.marketplace_title" onPress={() => show(FINANCE_MARKETPLACE_DEPOSIT_INFO)} />
          }
        />
      )}
    </View>
  );
}

/** Where the marketplace pays by itself: once a week the earnings, once a month the rest. */
function PaymentDays({ onExplain }: { onExplain: () => void }) {
  const details = useAppSelector(getFinanceDetails);
  const { weekly_payment, weekly_additional_payment: additional, monthly_payment } = details;
  const hasAdditional = Number(additional) !== 0;
  return (
    <>
      <Figure
        caption="finance.weekly_payment_title"
        value={weekly_payment}
        hint="finance.weekly_payment_desc"
        help={<Help about="finance.restriction_modal_title" onPress={onExplain} />}
      />
      <View style={styles.month}>
        <Text kind="d2" color={colors.quietText}>
          {t('finance.monthly_payment_title')}
        </Text>
        <View style={styles.columns}>
          {hasAdditional && <Figure value={additional} hint="finance.monthly_payment_week_desc" />}
          <Figure
            value={monthly_payment}
            hint={hasAdditional ? 'finance.monthly_payment_month_desc' : undefined}
          />
        </View>
        <Text kind="d2" color={colors.quietText}>
          {t('finance.monthly_payment_desc')}
        </Text>
      </View>
    </>
  );
}

interface FigureProps {
  caption?: TextKey;
  value?: string;
  hint?: TextKey;
  help?: ReactNode;
  isLarge?: boolean;
}

function Figure({ caption, value, hint, help, isLarge }: FigureProps) {
  const currency = useAppSelector(getUserCurrency);
  return (
    <View style={styles.figure}>
      {caption && (
        <View style={styles.caption}>
          <Text kind="d2" color={colors.quietText} style={styles.words}>
            {t(caption)}
          </Text>
          {help}
        </View>
      )}
      <Price bold value={value} currency={currency} layout={isLarge ? styles.large : undefined} />
      {hint && (
        <Text kind="d2" color={colors.quietText}>
          {t(hint)}
        </Text>
      )}
    </View>
  );
}

const Help = ({ about, onPress }: { about: TextKey; onPress: () => void }) => (
  <Touchable aria-label={t(about)} feedback="fade" onPress={onPress} style={styles.help}>
    <FontAwesome name="question-circle-o" size={rem(1.1)} color={colors.quietText} />
  </Touchable>
);

/** A finger's size, without taking the room. */
const OVERLAP = -(sizes.touch - rem(1.3)) / 2;

const styles = StyleSheet.create({
  form: { gap: spaces.l, paddingVertical: spaces.l },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces.m,
  },
  columns: { flexDirection: 'row', gap: spaces.l },
  month: { gap: spaces.xs },
  figure: { flexGrow: 1, flexShrink: 1, gap: spaces.xs },
  // As high with the mark as without, though the mark reaches over what is below.
  caption: { zIndex: 1, minHeight: rem(1.3), flexDirection: 'row', alignItems: 'center' },
  words: { flexShrink: 1 },
  large: { fontSize: rem(1.9), lineHeight: rem(2.4) },
  help: {
    width: sizes.touch,
    height: sizes.touch,
    marginVertical: OVERLAP,
    marginHorizontal: OVERLAP / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
