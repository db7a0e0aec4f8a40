import Svg, { Path } from 'react-native-svg';

interface Props {
  size: number;
  color: string;
}

/** A marking code in small. */
export const DataMatrixMark = ({ size, color }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 20 20" aria-hidden>
    <Path
      fill={color}
      d="M2 2h2v14h14v2H2zM6 2h2v2H6zM10 2h2v2h-2zM14 2h2v2h-2zM6 6h4v2H6zM14 6h2v2h-2zM8 10h2v2H8zM12 8h2v4h-2zM16 4h2v2h-2zM16 8h2v2h-2zM6 12h2v2H6zM10 12h2v2h-2zM16 12h2v2h-2z"
    />
  </Svg>
);
