import { Button } from '@/ui/buttons/Button';

interface Props {
  title: string;
  onPress: () => void;
  testID: string;
}

/** Adds a row to a list that the user writes. */
export const AddButton = (props: Props) => <Button kind="text" isAligned size="S" {...props} />;
