import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { unixToDateFormatter } from '@/core/time/time';
import type { OrderReview } from '@/store/ordersNew/orderTypes';
import { TYPES } from '@/store/ordersNew/reviewTypes';
import { Input } from '@/ui/fields/Input';
import { StarsRow } from '@/ui/fields/StarsRow';
import { radii, rem, spaces } from '@/ui/theme/theme';

import { statusButtons } from './statusButtons';
import { StatusText } from './StatusBlock';

const TEXTS = {
  [TYPES.SENDER]: {
    author: 'reviews.sender',
    reply: 'reviews.answer_sender',
    answered: 'reviews.answer_for_sender',
  },
  [TYPES.RECIPIENT]: {
    author: 'reviews.recipient',
    reply: 'reviews.answer_recipient',
    answered: 'reviews.answer_for_recipient',
  },
} as const;

const MARKS = [
  ['complianceRate', 'reviews.accordance'],
  ['flowRate', 'reviews.flowers'],
  ['communicationRate', 'reviews.communication'],
  ['courierRate', 'reviews.courier'],
] as const;

interface Form {
  value: string;
  onChange: (text: string) => void;
  onSend: () => void;
  isSending: boolean;
}

interface Props {
  review: OrderReview;
  /** The reply that is being written. */
  form?: Form;
  onReply: () => void;
}

/** One review, and the shop's reply to it. */
export function ReviewItem({ review, form, onReply }: Props) {
  const texts = TEXTS[review.type];
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <StatusText bold style={styles.author}>
          {[t(texts.author), review.name].filter(Boolean).join(' ')}
        </StatusText>
        {!!review.dt && <StatusText kind="d2">{unixToDateFormatter(review.dt)}</StatusText>}
      </View>
      <View>
        {MARKS.map(
          ([mark, label]) =>
            review[mark] > 0 && <StarsRow key={mark} rating={review[mark]} text={t(label)} />,
        )}
      </View>
      {!!review.text && <StatusText>{review.text}</StatusText>}
      {review.answer ? (
        <View style={styles.answer}>
          <StatusText kind="d2" bold>
            {t(texts.answered)}
          </StatusText>
          <StatusText>{review.answer}</StatusText>
        </View>
      ) : form ? (
        <>
          <Input
            multiline
            autoFocus
            value={form.value}
            onChange={form.onChange}
            placeholder={t('reviews.write')}
            layout={styles.input}
            testID="input_review_answer"
          />
          <statusButtons.Submit
            centered
            width="100%"
            title={t('reviews.send')}
            loading={form.isSending}
            onPress={form.onSend}
            testID="btn_review_send"
          />
        </>
      ) : (
        <statusButtons.Submit
          centered
          width="100%"
          title={t(texts.reply)}
          onPress={onReply}
          testID="btn_review_reply"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: spaces.s },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: spaces.s },
  author: { flexShrink: 1 },
  answer: { padding: spaces.m, borderRadius: radii.card, backgroundColor: 'rgba(255, 255, 255, 0.18)' },
  input: { height: rem(8) },
});
