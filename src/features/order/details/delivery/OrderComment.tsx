import type { MaterialIconsName } from '@/ui/theme/iconNames';
import { Text } from '@/ui/texts/Text';

import { CopyButton } from '@/ui/buttons/CopyButton';
import { InfoRow } from '@/ui/sections/InfoRow';

interface Props {
  icon: MaterialIconsName;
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
