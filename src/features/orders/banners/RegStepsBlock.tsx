import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { getShopNewRegActiveStep } from '@/store/shop/selectors';
import { Button } from '@/ui/buttons/Button';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, hairline, radii, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { isStepDone, REG_STEPS, type RegStep } from './regSteps';

const { REG_DELIVERY_ZONES } = PullUp.UID;

/** The steps that open a new shop. The header shows it while they are to be done. */
export function RegStepsBlock() {
  const { navigate } = useAppNavigation();
  const { show } = usePullUp();
  const active = useAppSelector(getShopNewRegActiveStep);
  const helpChat = useAppSelector(getChatHelpID);

  const take = ({ route }: RegStep) => {
    if (route) navigate(route, { isOngoingMode: true });
    else show(REG_DELIVERY_ZONES);
  };
  return (
    <View style={styles.block} testID="reg_steps">
      <Text kind="h3" role="heading">
        {t('empty_reg_steps.title')}
      </Text>
      <Text color={colors.quietText}>{t('empty_reg_steps.desc')}</Text>
      <View style={styles.steps}>
        {REG_STEPS.map((step) => (
          <StepRow
            key={step.key}
            step={step}
            isDone={isStepDone(step.key, active)}
            isCurrent={step.key === active}
            onPress={() => take(step)}
          />
        ))}
      </View>
      <View style={styles.separator} />
      <Touchable
        feedback="fade"
        onPress={() => navigate('Chat', { id: helpChat, insertInitialHelpMessage: '' })}
        style={styles.help}
        testID="btn_reg_steps_chat"
      >
        <FontAwesome name="question-circle-o" size={rem(1.3)} color={colors.greenText} />
        <Text bold color={colors.greenText}>
          {t('empty_reg_steps.btn_chat')}
        </Text>
      </Touchable>
    </View>
  );
}

interface StepRowProps {
  step: RegStep;
  isDone: boolean;
  isCurrent: boolean;
  onPress: () => void;
}

const StepRow = ({ step, isDone, isCurrent, onPress }: StepRowProps) => (
  <View style={[styles.step, isCurrent && styles.current]} testID={`reg_step_${step.key}`}>
    <View
      role="img"
      aria-label={isDone ? t('common.done') : undefined}
      aria-hidden={!isDone}
      style={[styles.mark, isDone && styles.done]}
    >
      {isDone && <FontAwesome name="check" size={rem(0.8)} color={colors.white} />}
    </View>
    <View style={styles.texts}>
      <Text bold={isCurrent} color={isCurrent ? colors.black : colors.quietText}>
        {t(step.title)}
      </Text>
      {isCurrent && (
        <>
          <Text kind="d2">{t(step.text)}</Text>
          <Button
            size="S"
            title={t(step.button)}
            paddingHorizontal={spaces.xl}
            layout={styles.button}
            onPress={onPress}
            testID={`btn_reg_step_${step.key}`}
          />
        </>
      )}
    </View>
  </View>
);

const MARK = rem(1.5);

const styles = StyleSheet.create({
  block: { gap: spaces.xs, paddingHorizontal: rem(1), paddingTop: spaces.l },
  steps: { gap: spaces.xs, marginTop: spaces.s },
  step: {
    flexDirection: 'row',
    gap: spaces.m,
    padding: spaces.m,
    borderRadius: radii.card,
  },
  current: { backgroundColor: colors.chosenGround },
  mark: {
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.light,
    borderRadius: MARK / 2,
    backgroundColor: colors.white,
  },
  done: { borderColor: colors.green, backgroundColor: colors.green },
  texts: { flex: 1, gap: spaces.xs },
  button: { alignSelf: 'flex-start', marginTop: spaces.s },
  separator: { height: hairline, marginTop: spaces.s, backgroundColor: colors.gray },
  help: {
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.s,
  },
});
