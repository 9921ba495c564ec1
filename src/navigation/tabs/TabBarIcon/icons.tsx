/*
 * Draws the built-in tab figures as one SVG path each, coloured by the theme and by whether the
 * tab is focused. A figure is several outlines joined into one string, which works because each
 * starts with an absolute "M".
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

import { mappedSizesInNumber, useTheme } from '@/lumo/src/theme';

export interface ITabFigureProps extends SvgProps {
  /** As in the design files. */
  size?: number;
  focused?: boolean;
}

/**
 * `rest` is spread last, so a caller's `width`, `height` or `viewBox` wins over those set here.
 */
function TabFigure({ size = 24, focused, d, ...rest }: ITabFigureProps & { d: string }) {
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const length = mappedSizesInNumber(size);
  // With "evenodd" a point is filled when an odd number of outlines surround it, so an outline
  // within another cuts a hole.
  return (
    <Svg width={length} height={length} viewBox="0 0 24 24" {...rest}>
      <Path d={d} fill={focused ? PRIMARY[500] : TEXT.SECONDARY_TEXT} fillRule="evenodd" />
    </Svg>
  );
}

const HOUSE =
  'M10.74 2.92A2 2 0 0 1 13.26 2.92L20.26 8.6A2 2 0 0 1 21 10.15V19A2.5 2.5 0 0 1 18.5 21.5H5.5A2.5 2.5 0 0 1 3 19V10.15A2 2 0 0 1 3.74 8.6Z';
const ROOM =
  'M11.56 4.19A.7 .7 0 0 1 12.44 4.19L19.24 9.7A.7 .7 0 0 1 19.5 10.25V19A1 1 0 0 1 18.5 20H15.5V14.75A1.75 1.75 0 0 0 13.75 13H10.25A1.75 1.75 0 0 0 8.5 14.75V20H5.5A1 1 0 0 1 4.5 19V10.25A.7 .7 0 0 1 4.76 9.7Z';
/**
 * Lies in the notch at the foot of ROOM, hence inside HOUSE but outside ROOM: two outlines, a
 * hole.
 */
const DOOR = 'M10 15A.5 .5 0 0 1 10.5 14.5H13.5A.5 .5 0 0 1 14 15V20H10Z';

export const Home = (props: ITabFigureProps) => <TabFigure {...props} d={HOUSE + ROOM + DOOR} />;

const BAG =
  'M7.5 7.5V7A4.5 4.5 0 0 1 16.5 7V7.5H18A2 2 0 0 1 20 9.5V18.5A3 3 0 0 1 17 21.5H7A3 3 0 0 1 4 18.5V9.5A2 2 0 0 1 6 7.5Z';
const INSIDE =
  'M9 7.5V7A3 3 0 0 1 15 7V7.5ZM5.5 9.5A.5 .5 0 0 1 6 9H18A.5 .5 0 0 1 18.5 9.5V18.5A1.5 1.5 0 0 1 17 20H7A1.5 1.5 0 0 1 5.5 18.5Z';
/**
 * Inside both BAG and INSIDE, so the dots are the third outline and filled again.
 */
const DOTS = 'M7.5 12A1 1 0 0 1 9.5 12A1 1 0 0 1 7.5 12ZM14.5 12A1 1 0 0 1 16.5 12A1 1 0 0 1 14.5 12Z';

export const Shop = (props: ITabFigureProps) => <TabFigure {...props} d={BAG + INSIDE + DOTS} />;
