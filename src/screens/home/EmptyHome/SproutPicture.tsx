import { Circle, Ellipse, Path, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

/** A young plant in its pot. */
export function SproutPicture() {
  const { SIZE, COLOR } = useTheme().DLS;
  const { PRIMARY, SUCCESS, WARNING, NEUTRALS } = COLOR;
  return (
    <Svg width={SIZE[24]} height={SIZE[24]} viewBox="0 0 192 192" fill="none">
      <Circle cx={96} cy={92} r={80} fill={PRIMARY[100]} />
      <Circle cx={54} cy={36} r={12} fill={WARNING[300]} />
      <Ellipse cx={96} cy={168} rx={50} ry={5} fill={PRIMARY[200]} />
      <Path d="M96 118C96 96 95 84 99 64" stroke={SUCCESS[500]} strokeWidth={5} strokeLinecap="round" />
      <Path d="M97 88C76 90 58 80 54 58C76 56 94 66 97 88Z" fill={SUCCESS[400]} />
      <Path d="M99 70C100 48 116 34 138 36C138 58 122 72 99 70Z" fill={SUCCESS[500]} />
      <Path d="M62 62C74 68 86 76 95 87M131 42C119 48 108 58 101 68" stroke={NEUTRALS.WHITE} strokeWidth={2} />
      <Path d="M64 126H128L121 160A8 8 0 0 1 113 166H79A8 8 0 0 1 71 160Z" fill={PRIMARY[500]} />
      <Path
        d="M60 114H132A4 4 0 0 1 136 118V128A4 4 0 0 1 132 132H60A4 4 0 0 1 56 128V118A4 4 0 0 1 60 114Z"
        fill={PRIMARY[400]}
      />
    </Svg>
  );
}
