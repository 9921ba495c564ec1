import { memo, type ReactNode } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';

export interface ICustomPressableProps extends Omit<PressableProps, 'children' | 'style'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Opacity while pressed, and while `aria-busy` tells that what the press has started is under way. */
  activeOpacity?: number;
}

export interface ICustomPressableWithDelayProps extends ICustomPressableProps {
  /** Milliseconds from the touch to the pressed look. */
  delayPressIn?: number;
}

const isWeb = Platform.OS === 'web';

/** Browsers know no hit slop. An unseen child that is larger than its parent catches those touches. */
const HitArea = memo(function HitArea({ hitSlop }: Pick<PressableProps, 'hitSlop'>) {
  if (!hitSlop) return null;
  const {
    top = 0,
    left = 0,
    bottom = 0,
    right = 0,
  } = typeof hitSlop === 'number' ? { top: hitSlop, left: hitSlop, bottom: hitSlop, right: hitSlop } : hitSlop;
  return <View style={{ position: 'absolute', top: -top, left: -left, bottom: -bottom, right: -right }} />;
});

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
  hitSlop,
  children,
  accessibilityRole = onPress && accessible !== false ? 'button' : undefined,
  ...rest
}: ICustomPressableProps) {
  // Touches on what is disabled go to a pressable around it. A browser's disabled button would swallow them.
  const letThrough = isWeb && disabled && accessibilityRole === 'button';
  // A browser would stop the keyboard at it, and offer it to screen readers as something to press.
  const isIdle = isWeb && !onPress && !rest.onPressIn && !rest.onLongPress;
  return (
    <Pressable
      tabIndex={isIdle ? -1 : undefined}
      // TalkBack stops at whatever Android can click.
      focusable={accessible !== false}
      {...rest}
      accessible={accessible}
      accessibilityRole={accessibilityRole}
      disabled={disabled}
      onPress={onPress}
      hitSlop={hitSlop}
      style={({ pressed }) => [
        style,
        (pressed || rest['aria-busy']) && { opacity: activeOpacity },
        letThrough && { pointerEvents: 'none' },
      ]}
    >
      {isWeb && <HitArea hitSlop={hitSlop} />}
      {children}
    </Pressable>
  );
}

export function CustomPressableWithDelay({ delayPressIn, ...rest }: ICustomPressableWithDelayProps) {
  const delay = isWeb ? { delayPressIn } : { unstable_pressDelay: delayPressIn };
  return <CustomPressable {...rest} {...delay} />;
}
