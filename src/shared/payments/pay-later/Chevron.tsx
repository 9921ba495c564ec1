/*
 * Draws a calendar leaf as a single path on a 20 by 20 grid, scaled to the given size; the
 * even-odd rule leaves the two inner rectangles, header and page, unfilled.
 */
import { Path, Svg } from 'react-native-svg';

interface IChevronProps {
  color?: string;
  width?: number | string;
  height?: number | string;
}

/** The mark of an instalment: a calendar leaf. */
export function Chevron({ color = 'black', width = '20', height = '20' }: IChevronProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 20 20">
      <Path
        fill={color}
        fillRule="evenodd"
        d="M5.5 1.5H7V3h6V1.5h1.5V3H16a2 2 0 0 1 2 2v11.5a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h1.5ZM3.5 4.5V7h13V4.5Zm0 4V17h13V8.5Z"
      />
    </Svg>
  );
}
