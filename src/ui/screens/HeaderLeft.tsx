import { useAppNavigation } from '@/core/navigation/useAppNavigation';

import { HeaderBackButton, type HeaderBackButtonProps } from '../buttons/HeaderBackButton';

/** The way back in a header. A screen with something to lose asks by itself: see useLeaveGuard. */
export function HeaderLeft(props: HeaderBackButtonProps) {
  const { goBack } = useAppNavigation();
  return <HeaderBackButton onPress={goBack} {...props} />;
}
