/*
 * Draws three upright strokes that get shorter from left to right.
 */
import { Path, Svg } from 'react-native-svg';

export const NetworkIcon = () => (
  <Svg width={16} height={16} viewBox="0 0 16 16" fill="none">
    <Path d="M3 14V2M8 14V6M13 14v-4" stroke="#379F8E" strokeWidth={3} strokeLinecap="round" />
  </Svg>
);
