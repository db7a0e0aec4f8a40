import { Screen } from '@/ui/Screen';

/** Tells the customer that the order will be late. */
export const DelayFormScreen = () => <Screen />;
