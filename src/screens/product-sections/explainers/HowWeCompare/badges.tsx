/*
 * Draws two white badges as SVG paths. Each joins an outline and a symbol into one path, and the
 * even-odd rule turns the symbol into a hole through which the background shows.
 */
import { Path, Svg } from 'react-native-svg';

/**
 * Corners alternate between radius 11 and 8.8 at steps of 18 degrees, giving ten points; corner 0
 * lands at "11 0", the top centre.
 */
const sealCorners = Array.from({ length: 20 }, (_, corner) => {
  const angle = (corner * Math.PI) / 10;
  const radius = corner % 2 ? 8.8 : 11;
  return `${11 + radius * Math.sin(angle)} ${11 - radius * Math.cos(angle)}`;
});
const SEAL = `M${sealCorners.join('L')}Z`;
const CHECK = 'M9.6 15.2L5.8 11.4L7.2 10L9.6 12.4L14.8 7.2L16.2 8.6Z';
const DISC = 'M0 10A10 10 0 1 0 20 10A10 10 0 1 0 0 10Z';
const CROSS = 'M6.4 5L10 8.6L13.6 5L15 6.4L11.4 10L15 13.6L13.6 15L10 11.4L6.4 15L5 13.6L8.6 10L5 6.4Z';

const CutOut = ({ size, outline }: { size: number; outline: string }) => (
  <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
    <Path d={outline} fill="white" fillRule="evenodd" />
  </Svg>
);

export const CheckBadge = () => <CutOut size={22} outline={SEAL + CHECK} />;
export const CrossBadge = () => <CutOut size={20} outline={DISC + CROSS} />;
