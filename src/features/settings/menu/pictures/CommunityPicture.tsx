import { Circle, Path } from 'react-native-svg';

import { Blossom } from '@/ui/pictures/Blossom';
import { palette } from '@/ui/pictures/palette';
import { Picture, type PictureProps } from '@/ui/pictures/Picture';

/** People of the trade who talk. */
export const CommunityPicture = ({ width = 80 }: PictureProps) => (
  <Picture width={width} box={[80, 80]}>
    <Path
      d="M12 10h36a8 8 0 0 1 8 8v16a8 8 0 0 1-8 8H26l-12 10V42h-2a8 8 0 0 1-8-8V18a8 8 0 0 1 8-8Z"
      fill={palette.teal}
    />
    <Blossom x={30} y={26} size={20} color={palette.paper} />
    <Path
      d="M38 36h30a8 8 0 0 1 8 8v12a8 8 0 0 1-8 8h-2v10L54 64H38a8 8 0 0 1-8-8V44a8 8 0 0 1 8-8Z"
      fill={palette.paper}
    />
    {[43, 53, 63].map((x) => (
      <Circle key={x} cx={x} cy={50} r={3} fill={palette.orange} />
    ))}
  </Picture>
);
