/*
 * Draws one row with a two-line caption, then the struck-out price, the discount pill and the
 * amount to pay. The data comes in the form that `pricingRowData` describes, with prices as ready
 * text, so nothing is calculated or formatted here. The struck-out price and the pill are left out
 * when they have no text, while the caption and the amount keep their places.
 */
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { PricingRowData } from './shape';

/** What a whole treatment plan costs. */
export function Pricing({ label, amount, discountLabel, strikeOffPrice }: PricingRowData) {
  const styles = useThemedStyleSheet(generateStyles);
  // `!!` turns an absent or empty string into false. With `&&` alone, an empty string would itself
  // become a child of the `View`, and React Native wants strings inside a text component.
  return (
    <View style={styles.row}>
      <View style={styles.caption}>
        <Typography variant="body-base-bold">{label?.line1}</Typography>
        <Typography variant="x-small" style={styles.secondary}>
          {label?.line2}
        </Typography>
      </View>
      {!!strikeOffPrice && (
        <Typography variant="tag-regular" style={[styles.secondary, styles.struck]}>
          {strikeOffPrice}
        </Typography>
      )}
      {!!discountLabel && (
        <View style={styles.pill}>
          <Typography variant="x-small" style={styles.discount}>
            {discountLabel}
          </Typography>
        </View>
      )}
      <Typography variant="heading-sm-bold">{amount}</Typography>
    </View>
  );
}

/**
 * `caption` takes the free width, which pushes the prices to the end of the row whichever of them
 * are shown.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      paddingVertical: SIZE[1.5],
      borderTopWidth: STROKE[2],
      borderBottomWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    caption: { flex: 1 },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    struck: { textDecorationLine: 'line-through' },
    pill: {
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.SUCCESS[500],
      backgroundColor: COLOR.SUCCESS[100],
    },
    discount: { color: COLOR.SUCCESS[500] },
  });
