import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { DELIVERY_TYPE } from '@/store/merch/merchConstants';
import type { CdekDepartment } from '@/store/merch/types';
import { RadioList } from '@/ui/fields/RadioList';
import { MenuRow } from '@/ui/sections/MenuRow';
import { colors, radii } from '@/ui/theme/theme';

const { CDEK_HOUSE, CDEK_PVZ } = DELIVERY_TYPE;

interface Props {
  type: number;
  onChoose: (type: number) => void;
  office: Partial<CdekDepartment>;
  hasOffices: boolean;
  onPickOffice: () => void;
}

/** To the door, or to an office where the shop picks the parcel up. */
export function CdekChoice({ type, onChoose, office, hasOffices, onPickOffice }: Props) {
  return (
    <View>
      <RadioList
        value={type}
        onPress={onChoose}
        itemTestID="radio_merch"
        items={[
          { value: CDEK_HOUSE, title: t('profile.order_merch.delivery_type.courier_radio_btn') },
          {
            value: CDEK_PVZ,
            title: t('profile.order_merch.delivery_type.office_radio_btn'),
            disabled: !hasOffices,
          },
        ]}
      />
      {type === CDEK_PVZ && (
        <MenuRow
          isLast
          icon="map-marker"
          title={office.department_street || t('profile.order_merch.delivery_type.pick_office_btn')}
          text={office.department_schedule}
          onPress={onPickOffice}
          layout={styles.pick}
          testID="btn_merch_offices"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pick: { borderWidth: 1, borderColor: colors.line, borderRadius: radii.field },
});
