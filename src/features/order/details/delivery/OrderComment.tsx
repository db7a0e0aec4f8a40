import { Text } from '@/ui/Text';

import { CopyButton } from '../CopyButton';
import { InfoRow, type IconName } from '../InfoRow';

interface Props {
  icon: IconName;
  title: string;
  text?: string;
}

/** What somebody has written about the order. */
export const OrderComment = ({ icon, title, text }: Props) =>
  text ? (
    <InfoRow icon={icon} title={title} action={<CopyButton text={text} />}>
      <Text selectable>{text}</Text>
    </InfoRow>
  ) : null;
