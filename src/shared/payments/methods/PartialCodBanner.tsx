/*
 * Draws a bordered card with the total on top and two equal halves below it. Amounts and labels
 * all arrive in one state object. The banner does no sums, so the caller must see to it that the
 * two parts add up to the total.
 */
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { formatPrice } from '@/utils/prices';

export interface IPartialCodBannerProps {
  state?: {
    totalAmount?: number;
    title?: string;
    /** Paid now. */
    partialAmount?: number;
    upiPayText?: string;
    /** Paid on delivery. */
    remainingAmount?: number;
    remainText?: string;
  };
}

/** How an order's total splits into what is paid now and at the door. */
export function PartialCodBanner({ state = {} }: IPartialCodBannerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // A part left out counts as 0 and is still drawn; a label left out leaves its amount standing
  // alone.
  const { totalAmount, title, partialAmount = 0, upiPayText, remainingAmount = 0, remainText } = state;
  // A total that is missing, 0 or NaN draws nothing. The style hook has to stay above this return,
  // so that the same hooks run on every render.
  if (!totalAmount) return null;
  const half = (label: string | undefined, amount: number) => (
    <View style={styles.half}>
      <Typography variant="tag-regular" style={styles.label}>
        {label}
      </Typography>
      <Typography variant="subheading-bold">{` ₹${formatPrice(amount)}`}</Typography>
    </View>
  );
  return (
    <View style={styles.card}>
      <View style={styles.total}>
        <Typography variant="body-base-regular">{title}</Typography>
        <Typography variant="body-base-bold">{` ₹${formatPrice(totalAmount)}`}</Typography>
      </View>
      <View style={styles.halves}>
        {half(upiPayText, partialAmount)}
        <View style={styles.rule} />
        {half(remainText, remainingAmount)}
      </View>
    </View>
  );
}

/**
 * Both halves take flex 1, which keeps the rule in the middle. The rule sets a width alone and
 * gets its height from the row, whose children stretch by default.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: { borderWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT, borderRadius: BORDER_RADIUS[1] },
    total: { flexDirection: 'row', justifyContent: 'center', padding: SIZE[1.5] },
    halves: { flexDirection: 'row', borderTopWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
    half: { flex: 1, alignItems: 'center', padding: SIZE[1.5] },
    label: { color: COLOR.TEXT.SECONDARY_TEXT, textAlign: 'center' },
    rule: { width: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
  });
