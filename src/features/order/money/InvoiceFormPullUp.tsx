import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { isAmount } from '@/core/texts/isAmount';
import { readSum } from '@/core/texts/readSum';
import { orderInvoice } from '@/store/ordersNew/orderChanges';
import { Input } from '@/ui/fields/Input';
import { AmountField, AmountSpellings } from '@/ui/fields/Input/AmountInput';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import type { OrderViewProps } from '../orderView';
import { useOrderChange } from '../useOrderChange';

/** Asks the customer for a surcharge, in the currency of the order. */
export function InvoiceFormPullUp({ orderUID, order }: Pick<OrderViewProps, 'orderUID' | 'order'>) {
  const { isBusy, send } = useOrderChange(orderInvoice, orderUID);
  const [form, setForm] = useState({
    name: `${t('invoicing.invoice_for_delivery')}${orderUID.id}`,
    sum: '',
    comment: '',
  });
  const { name, sum, comment } = form;
  const { currency } = order;
  const amount = readSum(sum);
  const hasAmount = isAmount(sum);
  const change = (text: string, field = '') => setForm({ ...form, [field]: text });

  const submit = async (hide: () => Promise<void>) => {
    if (!amount) return;
    const ending = await send({ orderUID, sum: amount, currency, comment, name });
    if (ending?.status === 'done') void hide();
  };
  return (
    <PullUp.Component
      fillAll
      uid={PullUp.UID.INVOICE_FORM}
      isFilled={name !== '' && hasAmount}
      isFetching={isBusy}
      submitTitle={t('invoicing.btn_text')}
      submitTestID="btn_invoice_send"
      onSubmit={(hide) => void submit(hide)}
    >
      <PullUp.Page title={t('invoicing.form_title')}>
        <Text color={colors.quietText}>{t('invoicing.form_desc')}</Text>
        {/* In some languages the title takes two lines, with the order's number at its end. */}
        <Input
          multiline
          autoGrow
          title={t('invoicing.name')}
          value={name}
          onChange={(text) => change(text.replace(/\n/g, ' '), 'name')}
          testID="input_invoice_name"
        />
        <View style={styles.sum}>
          <AmountField
            title={t('invoicing.sum')}
            name="sum"
            value={sum}
            onChange={change}
            hasError={sum !== '' && !hasAmount}
            hideFocusedError
            layout={styles.amount}
            testID="input_invoice_sum"
          />
          <View style={styles.currency}>
            <Text bold color={colors.quietText}>
              {currency}
            </Text>
          </View>
        </View>
        <AmountSpellings name="sum" value={sum} onChange={change} />
        <Input
          multiline
          autoGrow
          placeholder={t('invoicing.comment')}
          name="comment"
          value={comment}
          onChange={change}
          inputLayout={styles.comment}
          testID="input_invoice_comment"
        />
      </PullUp.Page>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  sum: { flexDirection: 'row', gap: spaces.s },
  amount: { flex: 1 },
  // Its field is higher than one line.
  comment: { alignSelf: 'center' },
  currency: {
    minWidth: rem(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.field,
    backgroundColor: colors.ground,
  },
});
