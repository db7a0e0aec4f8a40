import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { tellEnding } from '@/store/changes/changeActions';
import { useSending } from '@/store/changes/useSending';
import type { commissionChange } from '@/store/progress/salesChanges';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Card } from '@/ui/sections/Card';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';

import type { PercentageView } from './describePercentages';
import { findSteps } from './findSteps';

interface Props extends PercentageView {
  change: typeof commissionChange;
  testID: string;
}

/** A percentage that the shop has agreed to, and the way to another one. */
export function PercentSelector(props: Props) {
  const { currentValue, steps, example, testID } = props;
  const isLocked = steps === 'locked';
  const [value, setValue] = useState(currentValue);
  const [known, setKnown] = useState(currentValue);
  const [isFilled, setFilled] = useState(false);
  const { isBusy, send } = useSending(props.change, {
    isOpen: useNavigation().isFocused,
    onEnd(ending) {
      // What was refused can be sent again.
      if (ending.status !== 'done') setFilled(true);
      tellEnding(ending);
    },
  });
  if (known !== currentValue) {
    setKnown(currentValue);
    setValue(currentValue);
  }

  const choose = (percent: number) => {
    setValue(percent);
    setFilled(true);
  };
  const apply = () => {
    setFilled(false);
    void send(value);
  };
  const { less, more } = isLocked || isBusy ? {} : findSteps(value, props);
  return (
    <Card title={props.title} testID={testID}>
      <Text>
        {props.subtitle}
        {/* Some of these texts bring their blank along. */}
        {!/\s$/.test(props.subtitle) && ' '}
        <Text kind="inherit" bold color={colors.greenText}>
          {currentValue}%
        </Text>
        {props.subtitleExtra ? ` ${props.subtitleExtra}` : '.'}
      </Text>
      {!!props.secondaryText && (
        <Text kind="d2" color={colors.quietText}>
          {props.secondaryText}
        </Text>
      )}
      {!!example && (
        <View style={styles.example}>
          <Text kind="d2" bold>
            {t('progress.salessettings.bonuses_example_title')}
          </Text>
          <Text kind="d2">{example}</Text>
        </View>
      )}
      {steps !== 'none' && (
        <View style={styles.row}>
          <Step
            icon="angle-left"
            label={`${value - 1}%`}
            to={less}
            onPress={choose}
            testID={`${testID}_less`}
          />
          <Text kind="h3" centered style={styles.value} testID={`${testID}_value`}>
            {value}%
          </Text>
          <Step
            icon="angle-right"
            label={`${value + 1}%`}
            to={more}
            onPress={choose}
            testID={`${testID}_more`}
          />
          <Button
            title={t('common.apply')}
            size="S"
            disabled={!isFilled || isLocked}
            disabledColor={colors.disabledGround}
            loading={isBusy}
            onPress={apply}
            layout={styles.apply}
            testID={`${testID}_apply`}
          />
        </View>
      )}
    </Card>
  );
}

interface StepProps {
  icon: 'angle-left' | 'angle-right';
  label: string;
  /** Where it leads; absent at the end. */
  to?: number;
  onPress: (percent: number) => void;
  testID: string;
}

const Step = ({ icon, label, to, onPress, testID }: StepProps) => (
  <Touchable
    aria-label={label}
    disabled={to === undefined}
    feedback="fade"
    onPress={() => to !== undefined && onPress(to)}
    style={styles.step}
    testID={testID}
  >
    <FontAwesome name={icon} size={rem(1.8)} color={to === undefined ? colors.gray : colors.black} />
  </Touchable>
);

const styles = StyleSheet.create({
  example: {
    gap: spaces.xs,
    padding: spaces.m,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.field,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  value: { minWidth: rem(3.2) },
  step: {
    width: sizes.touch,
    height: sizes.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.field,
    backgroundColor: colors.ground,
  },
  apply: { flex: 1, marginLeft: spaces.l },
});
