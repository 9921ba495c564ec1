import { Path, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';
import CheckBox from '../../common/CheckBox';

export interface ICheckBoxIconProps {
  isChecked?: boolean;
  /** The colour of the box. */
  fill?: string;
}

/** A check-box mark. The row around it takes the press. */
export function CheckBoxIcon({ isChecked = false, fill }: ICheckBoxIconProps) {
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const color = fill || PRIMARY[500];
  return (
    <CheckBox
      state={{ isChecked }}
      config={{
        outerSquareCheckedColor: color,
        outerSquareUncheckedColor: color,
        innerSquareCheckedColor: color,
        outerSquareStyle: isChecked && { backgroundColor: color },
      }}
    >
      {isChecked && (
        <Svg width={12} height={12} viewBox="0 0 12 12" fill="none">
          <Path d="M2 6.5L4.7 9.2L10 3.5" stroke={NEUTRALS.WHITE} strokeWidth={2} strokeLinecap="round" />
        </Svg>
      )}
    </CheckBox>
  );
}
