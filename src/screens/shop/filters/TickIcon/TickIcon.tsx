/*
 * Draws a white tick as an inline SVG, with a fixed size and colour and no props.
 */
import { Path, Svg } from 'react-native-svg';

export function TickIcon() {
  return (
    <Svg width={14} height={12} viewBox="0 0 10 8" fill="none">
      <Path
        d="M1 4.6L3.44898 7L6.08163 4L8.71429 1"
        stroke="white"
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
