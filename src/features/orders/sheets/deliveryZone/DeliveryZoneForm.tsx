import { StyleSheet, View } from 'react-native';

import { isAmount } from '@/core/texts/isAmount';
import { t } from '@/core/texts/i18n';
import type { TextNameIn } from '@/core/texts/TextKey';
import { useAppSelector } from '@/store/hooks';
import { getUserCurrency } from '@/store/userNew/selectors';
import { AmountField, AmountSpellings } from '@/ui/fields/Input/AmountInput';
import { currencyName } from '@/ui/texts/currencyName';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { TimeOfDayPicker } from '@/ui/pickers/TimeOfDayPicker';
import { Touchable } from '@/ui/buttons/Touchable';

import { DeliveryZonePicture } from '../../pictures/DeliveryZonePicture';
import { DELIVERY_TIMES, isOnLaterDay, type ZoneForm } from './zoneForm';

interface Props {
  form: ZoneForm;
  onChange: (change: Partial<ZoneForm>) => void;
}

const text = (key: TextNameIn<'empty_reg_steps.delivery_settings'>) =>
  t(`empty_reg_steps.delivery_settings.${key}`);

export function DeliveryZoneForm({ form, onChange }: Props) {
  const currency = useAppSelector(getUserCurrency);
  return (
    <View style={styles.page}>
      <DeliveryZonePicture width={rem(9)} />
      <Text kind="h3" centered role="heading">
        {text('title')}
      </Text>
      <Text centered>{text('desc')}</Text>
      <ZoneAmount
        title={text('range_input')}
        hint={text('range_input_tip')}
        unit={text('range_unit')}
        value={form.distance}
        onChange={(distance) => onChange({ distance })}
        testID="input_zone_distance"
      />
      <ZoneAmount
        title={text('price_input')}
        hint={text('price_input_tip')}
        unit={currencyName(currency)}
        value={form.price}
        onChange={(price) => onChange({ price })}
        testID="input_zone_price"
      />
      <Text kind="h2" centered>
        {text('time_title')}
      </Text>
      <View role="radiogroup" style={styles.times}>
        {DELIVERY_TIMES.map(([time, title]) => (
          <TimeTag
            key={time}
            title={text(title)}
            isChosen={time === form.time}
            onPress={() => onChange({ time })}
            testID={`btn_zone_time_${time}`}
          />
        ))}
      </View>
      {isOnLaterDay(form.time) && (
        <TimeOfDayPicker
          title={text('start_time_input')}
          value={form.startTime}
          onChange={(startTime) => onChange({ startTime })}
          minuteInterval={30}
          layout={styles.field}
          testID="input_zone_start"
        />
      )}
    </View>
  );
}

interface ZoneAmountProps {
  title: string;
  hint: string;
  unit: string;
  value: string;
  onChange: (text: string) => void;
  testID: string;
}

const ZoneAmount = ({ hint, unit, ...input }: ZoneAmountProps) => (
  <View style={styles.field}>
    <View>
      <AmountField
        {...input}
        hideFocusedError
        hasError={input.value !== '' && !isAmount(input.value)}
        layout={styles.input}
      />
      <View aria-hidden style={styles.unit}>
        <Text color={colors.quietText}>{unit}</Text>
      </View>
    </View>
    <AmountSpellings {...input} />
    <Text kind="d2" color={colors.quietText}>
      {hint}
    </Text>
  </View>
);

interface TimeTagProps {
  title: string;
  isChosen: boolean;
  onPress: () => void;
  testID: string;
}

const HEIGHT = rem(2.4);

const TimeTag = ({ title, isChosen, onPress, testID }: TimeTagProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    feedback="fade"
    height={HEIGHT}
    onPress={onPress}
    style={[styles.tag, isChosen && styles.chosen]}
    testID={testID}
  >
    <Text color={isChosen ? colors.white : colors.black}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: spaces.l, paddingHorizontal: rem(1) },
  field: { alignSelf: 'stretch', gap: spaces.xs },
  input: { paddingRight: rem(3) },
  unit: {
    pointerEvents: 'none',
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: spaces.m,
    justifyContent: 'center',
  },
  times: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spaces.s },
  tag: {
    minHeight: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spaces.l,
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.segmentGround,
  },
  chosen: { backgroundColor: colors.black },
});
