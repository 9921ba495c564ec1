import { Path, Svg } from 'react-native-svg';

import { useTheme } from '@/lumo/src/theme';

export interface ISheetIconProps {
  category?: string;
}

interface IDrawingProps extends ISheetIconProps {
  width: number;
  height: number;
  path: string;
}

function Drawing({ category = 'hair', width, height, path }: IDrawingProps) {
  const fill = useTheme().DLS.COLOR.CATEGORY(category)[400];
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <Path d={path} fill={fill} fillRule="evenodd" />
    </Svg>
  );
}

const CALENDAR =
  'M5 1H7V3H13V1H15V3H17A2 2 0 0 1 19 5V19A2 2 0 0 1 17 21H3A2 2 0 0 1 1 19V5A2 2 0 0 1 3 3H5ZM3 9V19H17V9ZM5 11H9V15H5Z';
const CLOCK = 'M9 0A9 9 0 1 0 9 18A9 9 0 1 0 9 0ZM8.1 4H9.9V8.6L13 11.1L11.9 12.5L8.1 9.5Z';
const SPEECH =
  'M3 1H17A2 2 0 0 1 19 3V13A2 2 0 0 1 17 15H9L4 19V15H3A2 2 0 0 1 1 13V3A2 2 0 0 1 3 1ZM5 5V7H15V5ZM5 9V11H12V9Z';
const PHONE =
  'M3.5 1.5L6 1L8 5.5L6 7.5C7 9.5 8.5 11 10.5 12L12.5 10L17 12L16.5 14.5C16.2 16 15 17 13.5 16.8C7 16 2 11 1.2 4.5C1 3 2 1.8 3.5 1.5Z';

export const CalendarIcon = (props: ISheetIconProps) => <Drawing {...props} width={20} height={22} path={CALENDAR} />;

/** A clock. */
export const CheckIcon = (props: ISheetIconProps) => <Drawing {...props} width={18} height={18} path={CLOCK} />;

export const LanguageIcon = (props: ISheetIconProps) => <Drawing {...props} width={20} height={20} path={SPEECH} />;

/** White like its button's label: a category's colour would vanish on the brand's. */
export function CallIcon() {
  return (
    <Svg width={18} height={18} viewBox="0 0 18 18">
      <Path d={PHONE} fill={useTheme().DLS.COLOR.NEUTRALS.WHITE} />
    </Svg>
  );
}
