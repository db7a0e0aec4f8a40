import { useAppNavigation } from '@/core/useAppNavigation';
import { HeaderBackButton } from '@/ui/HeaderBackButton';

export function OwnHeaderBack() {
  const { goBack } = useAppNavigation();
  return <HeaderBackButton onPress={goBack} />;
}
