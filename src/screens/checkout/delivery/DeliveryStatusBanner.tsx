import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IDeliveryStatusBannerProps {
  deliveryStatusBanner?: { title?: string; label?: string; color?: string; backgroundColor?: string };
}

/** Where a parcel stands. It reaches a little over what is above it. */
export function DeliveryStatusBanner({
  deliveryStatusBanner: { title, label, color, backgroundColor } = {},
}: IDeliveryStatusBannerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.banner}>
      <View style={styles.bar} />
      <View style={[styles.box, { backgroundColor }]}>
        <Typography variant="subheading-bold" color={color}>
          {title}
        </Typography>
        <Typography variant="body-base-regular" color={color}>
          {label}
        </Typography>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    banner: {
      alignItems: 'center',
      gap: SIZE[1.5],
      marginTop: -SIZE[2],
      paddingVertical: SIZE[1],
      borderTopLeftRadius: BORDER_RADIUS[2],
      borderTopRightRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    bar: { width: SIZE[5], height: SIZE[0.5], borderRadius: BORDER_RADIUS[0.5], backgroundColor: COLOR.DIVIDERS.LIGHT },
    box: { gap: SIZE[0.5], width: '95%', padding: SIZE[2], borderRadius: BORDER_RADIUS[1] },
  });
