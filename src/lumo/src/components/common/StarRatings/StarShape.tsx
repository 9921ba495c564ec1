import { useId } from 'react';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

/** A star fills a box of this size. */
export const BOX = 100;
export const EMPTY_FILL = '#dddddd';

const corners = Array.from({ length: 10 }, (_, corner) => {
  const angle = (corner * Math.PI) / 5;
  const radius = corner % 2 ? BOX / 4 : BOX / 2;
  return `${BOX / 2 + radius * Math.sin(angle)} ${BOX / 2 - radius * Math.cos(angle)}`;
});
const OUTLINE = `M${corners.join('L')}Z`;

export interface IStarShapeProps {
  /** How much of it is filled, from the left: 0 to 1. */
  fraction: number;
  fill: string;
  emptyFill: string;
  stroke?: string;
  strokeWidth?: number;
  /** Its place in a row. */
  position?: number;
}

export function StarShape({ fraction, fill, emptyFill, position = 0, ...line }: IStarShapeProps) {
  // What a browser makes of the colons in it is another id.
  const id = useId().replace(/\W/g, '');
  const isPartial = fraction > 0 && fraction < 1;
  return (
    <>
      {isPartial && (
        <Defs>
          <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={BOX} y2={0}>
            <Stop offset={fraction} stopColor={fill} />
            <Stop offset={fraction} stopColor={emptyFill} />
          </LinearGradient>
        </Defs>
      )}
      <Path
        d={OUTLINE}
        transform={`translate(${position * BOX} 0)`}
        fill={isPartial ? `url(#${id})` : fraction > 0 ? fill : emptyFill}
        strokeLinejoin="round"
        strokeLinecap="round"
        {...line}
      />
    </>
  );
}
