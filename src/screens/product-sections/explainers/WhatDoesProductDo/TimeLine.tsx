/*
 * Draws the calendar icon: a white rounded square lies behind the coloured path and shows through
 * the hole that the even-odd rule leaves.
 */
import { Path, Rect, Svg } from 'react-native-svg';

export const TIMELINE_COLOR = '#26598F';

const CALENDAR =
  'M5 0H8V3H17V0H20V3H22A3 3 0 0 1 25 6V25A3 3 0 0 1 22 28H3A3 3 0 0 1 0 25V6A3 3 0 0 1 3 3H5Z' +
  'M3 10V25H22V10ZM6 13H12V19H6Z';

export const TimeLine = () => (
  <Svg width={25} height={28} viewBox="0 0 25 28">
    <Rect y={3} width={25} height={25} rx={3} fill="white" />
    <Path d={CALENDAR} fill={TIMELINE_COLOR} fillRule="evenodd" />
  </Svg>
);
