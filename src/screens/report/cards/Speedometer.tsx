import { clamp } from 'es-toolkit';
import { View } from 'react-native';
import { Circle, Line, Path, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

const [WIDTH, HEIGHT] = [200, 112];
const HUB = { x: 100, y: 100 };
const RADIUS = 86;
const NEEDLE = 62;

/** 0 lies at the left of the hub, 100 at its right. */
function pointAt(score: number, distance: number) {
  const angle = (Math.PI * clamp(score, 0, 100)) / 100;
  return { x: HUB.x - distance * Math.cos(angle), y: HUB.y - distance * Math.sin(angle) };
}

function arcTo(score: number): string {
  const { x, y } = pointAt(score, RADIUS);
  return `M${HUB.x - RADIUS} ${HUB.y} A${RADIUS} ${RADIUS} 0 0 1 ${x} ${y}`;
}

export function Speedometer({ score, color }: { score: number; color?: string }) {
  const { DIVIDERS, NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const [marker, tip] = [pointAt(score, RADIUS), pointAt(score, NEEDLE)];
  const arc = color ?? PRIMARY[500];
  return (
    <View accessible role="img" aria-label={`Score ${score} of 100`} style={{ alignSelf: 'center' }}>
      <Svg width={WIDTH} height={HEIGHT} fill="none">
        <Path d={arcTo(100)} stroke={DIVIDERS.LIGHT} strokeWidth={14} strokeLinecap="round" />
        <Path d={arcTo(score)} stroke={arc} strokeWidth={14} strokeLinecap="round" />
        <Circle cx={marker.x} cy={marker.y} r={9} fill={NEUTRALS.WHITE} stroke={arc} strokeWidth={3} />
        <Line
          x1={HUB.x}
          y1={HUB.y}
          x2={tip.x}
          y2={tip.y}
          stroke={TEXT.PRIMARY_TEXT}
          strokeWidth={3}
          strokeLinecap="round"
        />
        <Circle cx={HUB.x} cy={HUB.y} r={7} fill={TEXT.PRIMARY_TEXT} />
      </Svg>
    </View>
  );
}
