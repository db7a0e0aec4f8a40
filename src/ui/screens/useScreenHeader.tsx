import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, type ReactElement } from 'react';

import { Text } from '../texts/Text';
import { useLeaveGuard } from './useLeaveGuard';

interface ScreenHeader {
  /** A text, or what stands in its place. */
  title?: string | ReactElement;
  right?: ReactElement | null;
  /** In place of the arrow back; null for nothing. */
  left?: ReactElement | null;
  /** Runs in place of going back, whichever way back the user takes. */
  onBack?: () => void;
}

/**
 * The header of the screen that calls it, on a route that has one. An element that is made anew draws the header again:
 * a screen that is drawn at each key keeps it with useMemo.
 */
export function useScreenHeader({ title, right, left, onBack }: ScreenHeader) {
  const navigation = useNavigation();
  const pass = useLeaveGuard(!!onBack, { onLeave: () => onBack && pass(onBack) });

  useLayoutEffect(() => {
    navigation.setOptions({
      title: typeof title === 'string' ? title : '',
      headerTitle: () => (typeof title === 'string' ? <HeaderTitle>{title}</HeaderTitle> : title),
      headerRight: right ? () => right : undefined,
      ...(left !== undefined && { headerLeft: () => left }),
    });
  }, [navigation, title, right, left]);
}

const HeaderTitle = ({ children }: { children: string }) => (
  <Text bold centered role="heading" level={1} numberOfLines={2}>
    {children}
  </Text>
);
