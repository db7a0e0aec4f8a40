import { Text } from '@/ui/Text';

interface Props {
  title: string;
  hideClipboard?: boolean;
}

/** A header's title that can be copied. */
export const HeaderTitleWithCopy = ({ title }: Props) => <Text bold>{title}</Text>;
