/*
 * Draws one pressable offer: a bonus ribbon at the corner, the amount with its caption, the bonus
 * text and a badge over the lower border. The props are handed whole to BonusComp, which picks out
 * its own texts and styles, while MostPopular gets the title. Whether the offer is active comes
 * from the caller; it sets the border colour and the selected state that assistive technology
 * reads.
 */
import { noop } from 'es-toolkit';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { BonusComp, type IBonusCompProps } from './BonusComp';
import { RIBBON_WIDTH } from './BonusItem';
import { MostPopular } from './MostPopular';

export interface IOfferItemProps extends IBonusCompProps {
  offerAmountText?: string;
  rupeeSymbol?: string;
  offerAmount?: string | number;
  bonus?: string;
  /** Of the badge. */
  title?: string;
  active?: boolean;
  /**
   * The names title and bonus occur twice in these props: they are texts above and styles in here.
   */
  config?: IBonusCompProps['config'] & {
    activeColor?: string;
    inActiveColor?: string;
    container?: StyleProp<ViewStyle>;
    bonus?: StyleProp<TextStyle>;
    titleContainer?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
  };
  actions?: { onItemClicked?: () => void };
}

/** An amount to add, and what it earns. */
export function OfferItem(props: IOfferItemProps) {
  // The empty defaults keep the word "undefined" out of the joined amount: the symbol "$" and 500
  // give "$500", and 500 alone gives "500".
  const { offerAmountText, rupeeSymbol = '', offerAmount = '', bonus, title, active = false, config, actions } = props;
  // Either colour may be missing; getStyles then falls back to the theme's shade 500 for an active
  // offer and 200 for another.
  const styles = useThemedStyleSheet(getStyles, {
    active,
    color: active ? config?.activeColor : config?.inActiveColor,
  });
  return (
    <CustomPressable
      aria-selected={active}
      style={[styles.container, config?.container]}
      onPress={actions?.onItemClicked ?? noop}
    >
      <BonusComp {...props} />
      <View style={styles.amount}>
        <Typography variant="body-base-bold">{offerAmountText}</Typography>
        <Typography variant="heading-sm-bold">{`${rupeeSymbol}${offerAmount}`}</Typography>
      </View>
      <Typography variant="heading-sm-bold" style={[styles.bonus, config?.bonus]}>
        {bonus}
      </Typography>
      <MostPopular title={title} titleContainerStyles={config?.titleContainer} titleStyles={config?.title} />
    </CustomPressable>
  );
}

/**
 * The end margin of amount, the ribbon's 40 plus SIZE[1], keeps a long amount from running under
 * the ribbon, which is absolute and so reserves no space itself.
 */
const getStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { active, color }: { active: boolean; color?: string },
) =>
  StyleSheet.create({
    container: {
      flexGrow: 1,
      gap: SIZE[1],
      padding: SIZE[1.5],
      paddingBottom: SIZE[2],
      borderWidth: STROKE[3],
      borderColor: color ?? COLOR.PRIMARY[active ? 500 : 200],
      borderRadius: BORDER_RADIUS[2],
    },
    amount: { marginEnd: RIBBON_WIDTH + SIZE[1] },
    bonus: { color: COLOR.TEXT.BRAND_TEXT },
  });
