import { useTheme } from '../../../theme';
import CustomPressable, { type ICustomPressableProps } from '../../common/CustomPressable';

/** Room for a finger around an icon. Give it an `accessibilityLabel`: an icon has no words. */
export function IconButton({ style, ...rest }: ICustomPressableProps) {
  const { SIZE } = useTheme().DLS;
  return (
    <CustomPressable
      {...rest}
      style={[{ minWidth: SIZE[5.5], minHeight: SIZE[5.5], alignItems: 'center', justifyContent: 'center' }, style]}
    />
  );
}
