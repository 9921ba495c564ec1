import { Dimensions } from 'react-native';

type Count<N extends number, T extends unknown[] = []> = T['length'] extends N ? T : Count<N, [...T, T['length']]>;
type WholeStep = Count<67>[number];
type AsNumber<T extends string> = T extends `${infer N extends number}` ? N : never;
type Step = WholeStep | 67 | 0.12 | AsNumber<`${WholeStep}.${'25' | '5' | '75'}`>;

const QUARTER_STEPS = 67 * 4;

/** Spacing: step k is 8k layout units, in quarter steps from 0 to 67; 0.12 is a hairline. */
export const DLS_SIZE = {
  ...Object.fromEntries(Array.from({ length: QUARTER_STEPS + 1 }, (_, quarter) => [quarter / 4, quarter * 2])),
  0.12: 1,
} as Record<Step, number>;

export const STROKE = { 0: 0, 1: 0.5, 2: 1, 3: 2 };

export const DLS_BORDER_RADIUS = { 0: 0, 0.5: 4, 1: 8, 2: 16, 3: 24 };

const { width, height } = Dimensions.get('window');
/** The window at start, for what is drawn above the theme setter. */
export const DIMENSION = { window: { width, height } };

/** Turns a size of the design files (pixels at 1x) into layout units. */
export const mappedSizesInNumber = (px: number): number => px;
export const mappedSizes = (px: number): string => `${mappedSizesInNumber(px)}px`;
