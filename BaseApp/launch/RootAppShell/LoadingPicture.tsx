import { StyleSheet, View } from 'react-native';
import { Circle, G, Path, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';
import { ZVLogo } from '@/navigation/header/Logo';

/** Both sides of a leaf, from its foot upwards. */
const LEAF = 'M0 0C-30 -22 -34 -70 0 -110C34 -70 30 -22 0 0Z';
/** Where each grows, where it points to, and how large it is. */
const LEAVES = [
  [195, 610, 0, 0.9],
  [195, 650, -58, 0.9],
  [195, 650, 58, 0.9],
  [195, 710, -68, 1.1],
  [195, 710, 68, 1.1],
] as const;

/** Zorvan's first picture: a plant in the morning, cropped to the window. */
export function LoadingPicture() {
  const { DIMENSION, DLS } = useTheme();
  const { PRIMARY, WARNING } = DLS.COLOR;
  const { width, height } = DIMENSION.window;
  return (
    <>
      <Svg width={width} height={height} viewBox="0 0 390 844" preserveAspectRatio="xMidYMid slice">
        <Path d="M0 0H390V844H0Z" fill={PRIMARY[100]} />
        <Circle cx={290} cy={230} r={38} fill={WARNING[300]} />
        <Path d="M0 700C90 630 250 620 390 690V844H0Z" fill={PRIMARY[200]} />
        <Path d="M195 790V600" stroke={PRIMARY[400]} strokeWidth={6} strokeLinecap="round" />
        <G fill={PRIMARY[400]}>
          {LEAVES.map(([x, y, angle, size]) => (
            <Path key={`${y} ${angle}`} d={LEAF} transform={`translate(${x} ${y}) rotate(${angle}) scale(${size})`} />
          ))}
        </G>
        <Path d="M0 780C120 730 290 740 390 780V844H0Z" fill={PRIMARY[500]} />
      </Svg>
      <View style={styles.logo}>
        <ZVLogo />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  logo: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
