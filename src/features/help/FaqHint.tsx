import { t } from '@/core/texts/i18n';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getTrainingStatus } from '@/store/training/selectors';
import * as trainingActions from '@/store/training/trainingActions';
import { rem } from '@/ui/theme/theme';
import { HintTooltip } from '@/ui/windows/HintTooltip';

/** Shows a new shop, once, where to ask what the help doesn't answer. */
export function FaqHint() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector((state) => getTrainingStatus(state) && state.training.showFaqHelper);
  return (
    <HintTooltip
      isVisible={isVisible}
      onPress={() => void dispatch(trainingActions.update('showFaqHelper'))}
      text={t('training.helps_chat')}
      position="top"
      layout={{ bottom: '100%', left: 0, width: rem(19) }}
      pointerLayout={{ left: rem(3) }}
    />
  );
}
