import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';
import { BackIcon as FramedArrow } from '../../common/VideoPlayer/icons';

export interface IIconProps {
  /** Width and height. */
  size?: number;
  /** Of the lines; the text's colour when nothing is said. */
  color?: string;
  /** What the lines enclose; nothing when nothing is said. */
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

/** Lines in a square of 24. Screen readers pass over it: the control around it has the words. */
function LineIcon({ lines, size = 20, color, fill = 'none', style }: IIconProps & { lines: string }) {
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Path
        d={lines}
        fill={fill}
        stroke={color ?? TEXT.PRIMARY_TEXT}
        strokeWidth={1.7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const icon = (lines: string) => (props: IIconProps) => <LineIcon {...props} lines={lines} />;

export const AwardsIcon = icon('M6 9a6 6 0 1 0 12 0A6 6 0 1 0 6 9M8.5 14L7.5 21.5L12 19L16.5 21.5L15.5 14');
/** The way back looks the same as in the app's top bar. */
export const BackIcon = ({ size = 24 }: IIconProps) => <FramedArrow width={size} height={size} />;
export const BookmarkIcon = icon('M7 3H17Q19 3 19 5V21L12 16.5L5 21V5Q5 3 7 3Z');
export const BoyIcon = icon('M7.5 8a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0M4.5 21C5.5 13.5 18.5 13.5 19.5 21');
export const ChevronRightIcon = icon('M9.5 6.5L15 12L9.5 17.5');
export const CloseIcon = icon('M6 6L18 18M18 6L6 18');
export const EditIcon = icon('M4 20L5 15.5L16.5 4L20 7.5L8.5 19ZM14 6.5L17.5 10');
export const MessageCheckSquareIcon = icon(
  'M5 4H19Q21 4 21 6V15Q21 17 19 17H8L3 21V6Q3 4 5 4ZM8.5 10.5L11 13L15.5 8.5',
);
export const PlusIcon = icon('M12 5V19M5 12H19');
export const MoreIcon = icon(
  'M11 5a1 1 0 1 0 2 0a1 1 0 1 0-2 0M11 12a1 1 0 1 0 2 0a1 1 0 1 0-2 0M11 19a1 1 0 1 0 2 0a1 1 0 1 0-2 0',
);
export const ReplyIcon = icon('M9 6L4 11L9 16M4 11H14Q20 11 20 17V19');
export const SearchIcon = icon('M4 11a7 7 0 1 0 14 0A7 7 0 1 0 4 11M16 16L21 21');
export const SendIcon = icon('M4 4L21 12L4 20L7 12ZM7 12H14');
export const ShareIcon = icon('M12 15V3M8 7L12 3L16 7M5 12V19Q5 21 7 21H17Q19 21 19 19V12');
export const StarIcon = icon('M12 3L14.8 8.9L21 9.7L16.4 14.1L17.6 20.5L12 17.4L6.4 20.5L7.6 14.1L3 9.7L9.2 8.9Z');
export const ThumbsUpIcon = icon(
  'M2.5 11H6V21H2.5ZM9 11L12.5 3Q15.5 3 15.5 6L15 9.5H19.5Q22 9.5 21.6 12L20.3 19Q20 21 18 21H9Z',
);

/** A square on one of its corners: the tip of a speech bubble. */
export const SquareIcon = ({ color, ...rest }: Omit<IIconProps, 'fill'>) => (
  <LineIcon {...rest} color={color} fill={color} lines="M12 2L22 12L12 22L2 12Z" />
);

/** Leaves a vertical line of 2 at its top left, and ends at its bottom right. */
export function BranchCurveIcon({ size = 15, color, style }: Omit<IIconProps, 'fill'>) {
  const { DIVIDERS } = useTheme().DLS.COLOR;
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 15 15" style={style}>
      <Path d="M1 0Q1 14 15 14" fill="none" stroke={color ?? DIVIDERS.LIGHT} strokeWidth={2} />
    </Svg>
  );
}

function BrandIcon({ size = 16, color, ...rest }: IIconProps & { lines: string }) {
  const { PRIMARY } = useTheme().DLS.COLOR;
  return <LineIcon {...rest} size={size} color={color ?? PRIMARY[500]} />;
}

/** These two are in the brand's colour, whatever their names say. */
export const ArrowRightGreen = (props: IIconProps) => <BrandIcon {...props} lines="M4 12H20M13 5L20 12L13 19" />;
export const DownloadGreen = (props: IIconProps) => <BrandIcon {...props} lines="M12 3V16M6 10L12 16L18 10M4 21H20" />;
export const Zoom = icon('M4 11a7 7 0 1 0 14 0A7 7 0 1 0 4 11M16 16L21 21M11 8V14M8 11H14');
