import type { ReactNode } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface ICustomPressableProps extends Omit<PressableProps, 'children' | 'style'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Opacity while pressed. */
  activeOpacity?: number;
}

export interface ICustomPressableWithDelayProps extends ICustomPressableProps {
  /** Milliseconds from the touch to the pressed look. */
  delayPressIn?: number;
}

const isWeb = Platform.OS === 'web';

/**
 * What can be pressed. Screen readers take it as one button with all that is in it; a card with buttons of its own
 * passes `accessible={false}`, so that they can be reached. Something small gets `hitSlop`, to be hit with a finger.
 */
export function CustomPressable({
  style,
  activeOpacity = 0.7,
  accessible,
  disabled,
  onPress,
  accessibilityRole = onPress && accessible !== false ? 'button' : undefined,
  ...rest
}: ICustomPressableProps) {
  // Touches on what is disabled go to a pressable around it. A browser's disabled button would swallow them.
  const letThrough = isWeb && disabled && accessibilityRole === 'button';
  return (
    <Pressable
      {...rest}
      accessible={accessible}
      accessibilityRole={accessibilityRole}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }, letThrough && { pointerEvents: 'none' }]}
    />
  );
}

export function CustomPressableWithDelay({ delayPressIn, ...rest }: ICustomPressableWithDelayProps) {
  const delay = isWeb ? { delayPressIn } : { unstable_pressDelay: delayPressIn };
  return <CustomPressable {...rest} {...delay} />;
}
