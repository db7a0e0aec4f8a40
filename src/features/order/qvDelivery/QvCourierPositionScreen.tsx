import { Screen } from '@/ui/Screen';

/** Where the marketplace's courier is. */
export const QvCourierPositionScreen = () => <Screen />;
