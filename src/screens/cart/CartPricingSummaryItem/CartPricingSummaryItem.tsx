import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

interface ISummaryItem {
  label?: string;
  /** In rupees; a discount is below zero. */
  value?: number;
  /** Makes the row stand out. */
  backgroundColor?: string;
  labelColor?: string;
  valueColor?: string;
}

const INK = '#030303';

/** One row of a bill. */
export function CartPricingSummaryItem({ summaryItem = {} }: { summaryItem?: ISummaryItem }) {
  const { label, value = 1, backgroundColor, labelColor = INK, valueColor = INK } = summaryItem;
  const styles = useThemedStyleSheet(generateStyles);
  if (!label) return null;
  return (
    <View style={[styles.row, !!backgroundColor && [styles.highlighted, { backgroundColor }]]}>
      <Typography variant="body-base-regular" color={labelColor} accessibilityLabel={label} style={styles.label}>
        {label}
      </Typography>
      <Typography variant="body-base-regular" color={valueColor}>
        {value < 0 ? ` - ₹${-value}` : ` ₹${value}`}
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      width: '100%',
      padding: SIZE[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.NEUTRALS.WHITE,
      borderRadius: BORDER_RADIUS[1],
    },
    highlighted: { borderColor: COLOR.SUCCESS[500] },
    label: { flex: 1 },
  });
