import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { HeaderBackButton } from '@/ui/buttons/HeaderBackButton';

export function OwnHeaderBack() {
  const { goBack } = useAppNavigation();
  return <HeaderBackButton onPress={goBack} />;
}
