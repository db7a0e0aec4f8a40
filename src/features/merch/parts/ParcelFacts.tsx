import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { showPhone } from '@/core/texts/readPhone';
import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import { CopyButton } from '@/ui/buttons/CopyButton';
import { InfoRow } from '@/ui/sections/InfoRow';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

import type { Parcel } from './Parcel';

/** Where the parcel goes, and to whom. */
export const RecipientFacts = ({ parcel: { address, name, phone, comment } }: { parcel: Parcel }) => (
  <>
    <InfoRow icon="place" title={t('profile.order_merch.order.address_subtitle')}>
      <Text>{address}</Text>
    </InfoRow>
    <InfoRow icon="person-outline" title={t('profile.order_merch.order.recipient_subtitle')}>
      <Text>{`${name}\n${phone && showPhone(phone)}`}</Text>
    </InfoRow>
    {!!comment && (
      <InfoRow icon="chat-bubble-outline" title={t('profile.order_merch.order.comment_subtitle')}>
        <Text>{comment}</Text>
      </InfoRow>
    )}
  </>
);

const byCourier = { text: 'profile.order_merch.order.courier_text', asksFor: 'landmark' } as const;

const WAYS = {
  [DELIVERY_TYPE.COURIER_INTER]: byCourier,
  [DELIVERY_TYPE.COURIER_OUT]: byCourier,
  [DELIVERY_TYPE.CDEK_HOUSE]: {
    text: 'profile.order_merch.order.cdek_courier_text',
    asksFor: 'landmark',
  },
  [DELIVERY_TYPE.CDEK_PVZ]: { text: 'profile.order_merch.order.cdek_office_text', asksFor: 'office' },
  [DELIVERY_TYPE.POST]: { text: 'profile.order_merch.order.post_text', asksFor: 'office' },
  [DELIVERY_TYPE.BEL_POST]: { text: 'profile.order_merch.order.belpost_text', asksFor: 'nothing' },
} as const;

export const isKnownWay = (deliveryType: number): deliveryType is keyof typeof WAYS => deliveryType in WAYS;

/** How the parcel comes, and what the courier looks for or where it waits. */
export function DeliveryFacts({ parcel: { deliveryType, landmark, office } }: { parcel: Parcel }) {
  if (!isKnownWay(deliveryType)) return null;
  const { text, asksFor } = WAYS[deliveryType];
  const { department_street, department_schedule } = office;
  return (
    <>
      <Text>{t(text)}</Text>
      {asksFor === 'landmark' && !!landmark && (
        <InfoRow icon="signpost" title={t('profile.order_merch.order.landmark_subtitle')}>
          <Text>{landmark}</Text>
        </InfoRow>
      )}
      {asksFor === 'office' && !!department_street && (
        <View style={styles.street}>
          <Text color={colors.blue} style={styles.text}>
            {department_street}
          </Text>
          <CopyButton text={department_street} testID="btn_office_copy" />
        </View>
      )}
      {asksFor === 'office' && !!department_schedule && (
        <Text kind="d2" color={colors.quietText}>
          {department_schedule}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  street: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  text: { flexShrink: 1 },
});
