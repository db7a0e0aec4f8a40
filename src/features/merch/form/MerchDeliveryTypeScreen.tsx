import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { merchFormFetchAddressPVZList } from '@/store/merch/merchActions';
import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import type { CdekDepartment, MerchCdekOffice } from '@/store/merch/types';
import { useLoading } from '@/store/useLoading';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/fields/Input';
import { Note } from '@/ui/sections/Note';
import { Screen } from '@/ui/screens/Screen';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/texts/Text';
import { rem, spaces } from '@/ui/theme/theme';

import { CdekChoice } from './CdekChoice';
import { isWayComplete, needsLandmark } from './formRules';
import { OfficeFacts } from './OfficeFacts';
import { OfficePicker } from './OfficePicker';
import { StepScreen } from './StepScreen';
import { useOrderStep } from './useOrderStep';

const { COURIER_INTER, COURIER_OUT, CDEK_HOUSE, CDEK_PVZ, POST } = DELIVERY_TYPE;

const byCourier = { icon: 'directions-walk', text: 'courier_text' } as const;
const byCdek = { icon: 'local-shipping', text: 'cdek_text' } as const;

/** How the parcel comes, as the address decides it. */
const WAYS = {
  [COURIER_INTER]: byCourier,
  [COURIER_OUT]: byCourier,
  [CDEK_HOUSE]: byCdek,
  [CDEK_PVZ]: byCdek,
  [POST]: { icon: 'inventory-2', text: 'post_text' },
} as const;

const NO_OFFICES: MerchCdekOffice[] = [];

/** What the way of delivery needs to know: a landmark for the courier, or a pick-up office. */
export function MerchDeliveryTypeScreen() {
  const { navigate } = useAppNavigation();
  const [isPicking, setPicking] = useState(false);
  /** An office that an earlier order went to may be gone: it is chosen anew. */
  const [office, setOffice] = useState<Partial<CdekDepartment>>({});
  const { form, change, isEdit, isUnsure, end } = useOrderStep({
    fields: ['deliveryType', 'office', 'courier_reference'],
    isFilled: ({ deliveryType, courier_reference: landmark }) =>
      isWayComplete(deliveryType, landmark, office),
    onNext: () => navigate('MerchOrderFinalize'),
    onBack: isPicking ? () => setPicking(false) : undefined,
  });
  const { deliveryType: type, hint } = form;

  const isCdek = type === CDEK_HOUSE || type === CDEK_PVZ;
  const place = hint.city_fias_id || hint.region_fias_id;
  const {
    answer: offices = NO_OFFICES,
    hasFailed,
    retry,
  } = useLoading(merchFormFetchAddressPVZList(place), {
    when: isCdek && !!place,
  });

  if (!(type in WAYS)) return <Screen />;
  if (isPicking) {
    return (
      <OfficePicker
        offices={offices}
        place={hint}
        onPick={(picked) => {
          setPicking(false);
          setOffice(picked);
          change({ office: picked });
        }}
      />
    );
  }
  const { icon, text } = WAYS[type as keyof typeof WAYS];
  return (
    <StepScreen
      title={t('profile.order_merch.delivery_type.title')}
      isUnsure={isUnsure}
      button={<Button {...end} {...(!isEdit && { title: t('common.further') })} testID="btn_merch_next" />}
    >
      <Note icon={icon} text={t(`profile.order_merch.delivery_type.type_banner.${text}`)} />
      {hasFailed && <FailedLoad onRetry={() => void retry()} layout={styles.failure} />}
      {isCdek && (
        <CdekChoice
          type={type}
          onChoose={(deliveryType) => change({ deliveryType })}
          office={office}
          hasOffices={offices.length > 0}
          onPickOffice={() => setPicking(true)}
        />
      )}
      {type === POST && <OfficeFacts office={hint} />}
      {needsLandmark(type) && (
        <View style={styles.landmark}>
          <Text>{t('profile.order_merch.delivery_type.landmark_text')}</Text>
          <Input
            multiline
            title={t('profile.order_merch.delivery_type.landmark_input.placeholder')}
            value={form.courier_reference}
            onChange={(landmark) => change({ courier_reference: landmark })}
            layout={styles.input}
            testID="input_merch_landmark"
          />
        </View>
      )}
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  failure: { marginHorizontal: 0, marginBottom: 0 },
  landmark: { gap: spaces.m },
  input: { minHeight: rem(5) },
});
