/*
 * Makes a Pill pressable and gives it the theme's look, with the caller's styles after its own so
 * that they win. A press hands the whole item to onPillClicked, so the listener gets the id as
 * well as the label.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Pill from '@/lumo/src/components/common/Pill';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/**
 * The amount is finished text here, whereas the page's pillAmounts carry a number and a separate
 * rupeeSymbol.
 */
export interface IPill {
  id?: string | number;
  /** The label. */
  amount?: string;
}

export interface IPillItemProps {
  item?: IPill;
  config?: { textStyles?: StyleProp<TextStyle>; pillStyles?: StyleProp<ViewStyle> };
  actions?: { onPillClicked?: (pill: IPill) => void };
}

export function RenderItem({ item, config, actions }: IPillItemProps) {
  const styles = useThemedStyleSheet(getStyles);
  if (!item) return null;
  return (
    <CustomPressable onPress={() => actions?.onPillClicked?.(item)}>
      <Pill
        text={item.amount}
        textStyles={[styles.text, config?.textStyles]}
        pillStyles={[styles.pill, config?.pillStyles]}
      />
    </CustomPressable>
  );
}

/**
 * Automatic width and height let the label and the padding set the pill's size.
 */
const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    text: { color: COLOR.TEXT.PRIMARY_TEXT },
    pill: {
      justifyContent: 'center',
      width: 'auto',
      height: 'auto',
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
    },
  });
