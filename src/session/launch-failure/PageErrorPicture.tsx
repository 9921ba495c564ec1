/*
 * Draws the picture from vector shapes on a grid of 180 by 180 units, which the Svg scales to a
 * size from the theme. Shapes are painted in the order they stand in, so moving one can hide
 * another.
 */
import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

/** A cable that has come loose. Drawn by the app itself: it is needed when nothing can be fetched. */
export function PageErrorPicture() {
  const { SIZE, COLOR } = useTheme().DLS;
  const { PRIMARY, WARNING, NEUTRALS } = COLOR;
  // The cables come before the plug halves, which cover their ends: the left cable stops at x 42,
  // inside the body that spans 38 to 72. The prongs reach 84 and the other body begins at 108,
  // which leaves a gap of 24 units.
  return (
    <Svg width={SIZE[22.5]} height={SIZE[22.5]} viewBox="0 0 180 180" fill="none">
      <Path
        d="M14 96C8 50 46 16 90 14C136 12 170 48 167 92C164 134 134 160 90 160C44 160 19 136 14 96Z"
        fill={PRIMARY[100]}
      />
      <Ellipse cx={90} cy={168} rx={46} ry={4} fill={PRIMARY[200]} opacity={0.5} />
      <G stroke={PRIMARY[400]} strokeWidth={6} strokeLinecap="round">
        <Path d="M6 126C26 126 22 92 42 92" />
        <Path d="M174 58C154 58 158 92 138 92" />
      </G>
      <Rect x={38} y={72} width={34} height={40} rx={10} fill={PRIMARY[500]} />
      <Rect x={108} y={72} width={34} height={40} rx={10} fill={PRIMARY[500]} />
      <Path d="M72 84H84M72 100H84" stroke={PRIMARY[500]} strokeWidth={6} strokeLinecap="round" />
      <Path d="M109 84H115M109 100H115" stroke={NEUTRALS.WHITE} strokeWidth={6} strokeLinecap="round" />
      <Path
        d="M96 60V46M82 62L74 50M110 62L118 50M96 124V138M82 122L74 134M110 122L118 134"
        stroke={WARNING[400]}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Circle cx={130} cy={32} r={4} fill={PRIMARY[200]} />
      <Circle cx={44} cy={42} r={6} fill={PRIMARY[200]} />
      <Circle cx={138} cy={136} r={5} fill={PRIMARY[200]} />
    </Svg>
  );
}
