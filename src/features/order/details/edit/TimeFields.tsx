import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';
import { WheelPicker } from '@/ui/pickers/WheelPicker';

import type { useDeliveryForm } from './useDeliveryForm';

interface Props {
  delivery: ReturnType<typeof useDeliveryForm>;
}

/** The day and the time, of those that the marketplace offers. */
export function TimeFields({ delivery }: Props) {
  const { form, offer, check, isWaiting, hasFailed, retry } = delivery;
  const { day, time, showIntervalMessage } = form;
  const isKnown = !isWaiting && !hasFailed;
  const chosen = offer.intervals.find(({ value }) => value === time?.value);
  return (
    <>
      {hasFailed && <FailedLoad onRetry={retry} layout={styles.failure} />}
      <View>
        {offer.dates.length > 0 && (
          <WheelPicker
            label={t('order.header_date')}
            items={offer.dates}
            value={day}
            onChange={(value) => delivery.chooseDay(value)}
            icon={<MaterialIcons name="event" size={rem(1.3)} color={colors.green} />}
            hasError={isKnown && !check.isDayValid}
            testID="wheel_edit_day"
          />
        )}
        {isKnown && !check.isDayValid && <Hint color={colors.error} text={t('order.day_in_past')} />}
      </View>
      {isWaiting ? (
        <View style={styles.loading}>
          <DotsLoader />
        </View>
      ) : (
        offer.date === day && (
          <View>
            <WheelPicker
              label={t('order.edit_choose_time')}
              items={offer.intervals}
              value={time?.value}
              onChange={(_value, index) => delivery.chooseTime(offer.intervals[index])}
              placeholder={time?.from ? `${time.from} - ${time.to}` : t('order.edit_choose_time')}
              icon={<MaterialIcons name="schedule" size={rem(1.3)} color={colors.green} />}
              hasError={!check.isTimeValid}
              hasWarning={showIntervalMessage}
              testID="wheel_edit_time"
            />
            {check.isTimeValid ? (
              showIntervalMessage && (
                <Hint
                  color={colors.brownText}
                  text={`${t('order.modal_edit_interval_warn')}${chosen?.label ?? ''}`}
                />
              )
            ) : (
              <Hint color={colors.error} text={t('order.time_in_past')} />
            )}
          </View>
        )
      )}
    </>
  );
}

const Hint = ({ color, text }: { color: string; text: string }) => (
  <Text kind="d2" color={color} style={styles.hint}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  failure: { marginHorizontal: 0, marginBottom: 0 },
  loading: { height: rem(6.6), alignItems: 'center', justifyContent: 'center' },
  hint: { marginTop: spaces.xs },
});
