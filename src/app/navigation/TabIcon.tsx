import Svg, { Path } from 'react-native-svg';

const HEIGHT = 23;

/** Outlines on a grid of 24; a shown tab's icon is filled. */
const OUTLINES = {
  storefront:
    'M4 4h16l1.5 5.2a2.9 2.9 0 0 1-5.5 1.1 2.9 2.9 0 0 1-4 .9 2.9 2.9 0 0 1-4-.9A2.9 2.9 0 0 1 2.5 9.200ZM4.500 12.500V20h15v-7.500M9.500 20v-4.500h5V20',
  cart: 'M2.500 4h2.700l2.600 10.500h10.400L20.800 7H6M9 19.200h.02M17 19.200h.02',
  comment: 'M4 4.500h16v11.500H11l-5 4v-4H4ZM8 8.700h8M8 12h5',
  insights: 'M3.500 17.500l5-6 4 3.500 7.500-9M15.500 5.500H20V10',
  person:
    'M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM4.500 20c.4-3.700 3.500-5.500 7.500-5.500s7.100 1.800 7.500 5.500Z',
} as const;

export type TabIconName = keyof typeof OUTLINES;

interface Props {
  name: TabIconName;
  color: string;
  isFocused: boolean;
}

export function TabIcon({ name, color, isFocused }: Props) {
  const isArea = name !== 'cart' && name !== 'insights';
  return (
    <Svg width={HEIGHT} height={HEIGHT} viewBox="0 0 24 24">
      <Path
        d={OUTLINES[name]}
        stroke={color}
        strokeWidth={isFocused ? 2.2 : 1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill={isFocused && isArea ? color : 'none'}
        fillOpacity={0.18}
      />
    </Svg>
  );
}
