/*
 * Shows a delivery message beside a truck, in a coloured strip, when the caller both asks for it
 * and gives the text.
 */
import { StyleSheet, View } from 'react-native';

import TruckImage from '@/lumo/src/components/common/TruckImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** When a parcel would arrive, for a customer without an address. */
export function DeliveryStrip({ deliveryMsg = '', showDeliveryMsg = false }) {
  const styles = useThemedStyleSheet(generateStyles);
  // The flag alone draws nothing, and neither does a message without the flag.
  if (!showDeliveryMsg || !deliveryMsg) return null;
  return (
    <View style={styles.strip}>
      <TruckImage />
      <Typography accessible testID="deliveryStrip" variant="tag-regular" style={styles.message}>
        {deliveryMsg}
      </Typography>
    </View>
  );
}

/**
 * May stand below the component that uses it, since that runs only after the whole module has been
 * evaluated.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
      backgroundColor: COLOR.SECONDARY[500],
    },
    message: { flexShrink: 1, color: COLOR.SUCCESS[500] },
  });
