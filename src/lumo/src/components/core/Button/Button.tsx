import { ActivityIndicator, StyleSheet } from 'react-native';

import { useTheme } from '../../../theme';
import { textOf } from '../../../utils/serverData';
import CommonButton, { type IButtonProps as ICommonButtonProps } from '../../common/Button';

const SIZES = { small: 'sm', medium: 'md', large: 'lg' } as const;

export interface IButtonProps extends Omit<ICommonButtonProps, 'children' | 'size' | 'icon' | 'style'> {
  label?: string;
  size?: keyof typeof SIZES;
  /** A spinner stands in the label's place, and presses do nothing. */
  isLoading?: boolean;
  customStyle?: ICommonButtonProps['style'];
}

export function Button({
  label,
  size = 'large',
  variant = 'primary',
  isLoading = false,
  customStyle,
  onPress,
  ...rest
}: IButtonProps) {
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const spinner = (
    <ActivityIndicator
      color={variant === 'primary' ? NEUTRALS.WHITE : PRIMARY[500]}
      size="small"
      style={StyleSheet.absoluteFill}
    />
  );
  return (
    <CommonButton
      accessibilityRole="button"
      aria-busy={isLoading}
      {...rest}
      size={SIZES[size]}
      variant={variant}
      style={customStyle}
      onPress={isLoading ? undefined : onPress}
      // The label stays, unseen, so that the button keeps its size.
      icon={isLoading && spinner}
      {...(isLoading && { disabledTextColor: 'transparent' })}
    >
      {textOf(label)}
    </CommonButton>
  );
}
