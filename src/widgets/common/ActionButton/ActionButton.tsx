import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import Button, { type IButtonProps } from '@/lumo/src/components/common/Button';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import { useTheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

export interface IActionButtonProps extends Omit<IButtonProps, 'children' | 'disabledTextColor'> {
  /** May hold simple markup. */
  label?: string;
  color?: string;
  bgColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  icon?: ReactNode;
  /** A spinner stands in the place of icon and label. */
  isLoading?: boolean;
}

/** A card's button in the colours that its page gives it, which shows that its action is under way. */
export function ActionButton({
  label,
  color,
  bgColor,
  labelStyle,
  icon,
  isLoading = false,
  style,
  ...button
}: IActionButtonProps) {
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const labelColor = textOf(color) || NEUTRALS.WHITE;
  return (
    <Button
      aria-busy={isLoading}
      iconPosition="start"
      {...button}
      icon={isLoading ? <ActivityIndicator size="small" color={labelColor} style={StyleSheet.absoluteFill} /> : icon}
      disabledTextColor={labelColor}
      style={[
        { backgroundColor: textOf(bgColor) || PRIMARY[500] },
        button.disabled && !isLoading && { opacity: 0.5 },
        style,
      ]}
    >
      {/* While loading it stays, unseen, so that the button keeps its size and its name. */}
      <Text allowFontScaling={false} style={[labelStyle, isLoading && { color: 'transparent' }]}>
        <RenderHtml>{textOf(label)}</RenderHtml>
      </Text>
    </Button>
  );
}
