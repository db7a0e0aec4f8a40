import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';

import { TextLink } from '../buttons/TextLink';
import { Boundary } from '../states/Boundary';
import { FailedScreen } from '../states/FailedScreen';

/** Around each screen: one that breaks offers to be drawn anew, and the way back. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary renderFailure={(retry) => <BrokenScreen onRetry={retry} />}>{children}</Boundary>
);

function BrokenScreen({ onRetry }: { onRetry: () => void }) {
  const { goBack } = useAppNavigation();
  const canGoBack = useNavigation().canGoBack();
  return (
    <FailedScreen onRetry={onRetry}>
      {canGoBack && (
        <TextLink onPress={goBack} testID="btn_broken_back">
          {t('common.back')}
        </TextLink>
      )}
    </FailedScreen>
  );
}
