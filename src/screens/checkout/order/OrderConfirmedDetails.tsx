/*
 * Draws the card that confirms an order: a picture, then the status, the order number, the
 * delivery date and the address, centred below each other. It keeps no state and shows what it is
 * given, leaving out the parts whose value is missing. The date and the address share one small
 * component for a bold label over a lighter value.
 */
import { StyleSheet, View } from 'react-native';

import { iconUrl } from '@/config/origins';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IOrderConfirmedDetailsProps {
  /**
   * The default picture replaces only a missing one.
   */
  image?: string;
  /** The customer's. */
  name?: string;
  /**
   * Without it the whole heading is left out, the name included.
   */
  orderStatus?: string;
  /** The order's number. */
  orderDetail?: string;
  /**
   * A label only: it shows together with `deliveryDate` and not by itself.
   */
  deliveryText?: string;
  deliveryDate?: string;
  /**
   * Shows as soon as `shippingDetails` is given.
   */
  shippingText?: string;
  /** The recipient, then the address. Only the address shows. */
  shippingDetails?: readonly string[];
}

/**
 * Worked out once, when the module loads.
 */
const CONFIRMED = iconUrl('arrived');

/**
 * Reads the same styles as the card, so both follow the theme together. The test id sits on the
 * value, not on the label.
 */
function Fact({ label, value, testID }: { label: string; value?: string; testID: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.fact}>
      <Typography variant="body-base-bold" style={styles.words}>
        {label}
      </Typography>
      <Typography testID={testID} variant="body-base-regular" style={[styles.words, styles.value]}>
        {value}
      </Typography>
    </View>
  );
}

/**
 * An `orderDetail` of '1001' reads "Here's your order number #1001"; an empty string leaves the
 * line out, just as a missing one does.
 */
export function OrderConfirmedDetails({
  image = CONFIRMED,
  name = '',
  orderStatus,
  orderDetail,
  deliveryText = 'Expected Delivery',
  deliveryDate,
  shippingText = 'Shipping To',
  shippingDetails,
}: IOrderConfirmedDetailsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.card}>
      <OptimizedImage
        testID="orderImage"
        source={{ uri: image }}
        viewWidth="SMALL"
        resizeMode="contain"
        style={styles.image}
      />
      {!!orderStatus && (
        <Typography testID="orderStatus" variant="heading-sm-bold" role="heading" style={[styles.words, styles.status]}>
          {`${name}, ${orderStatus}`}
        </Typography>
      )}
      {!!orderDetail && (
        <Typography testID="orderNumber" variant="body-base-regular" style={styles.words}>
          {`Here's your order number #${orderDetail}`}
        </Typography>
      )}
      {!!deliveryDate && <Fact testID="deliveryDate" label={deliveryText} value={deliveryDate} />}
      {shippingDetails && <Fact testID="shippingAddress" label={shippingText} value={shippingDetails[1]} />}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { alignItems: 'center', gap: SIZE[1], padding: SIZE[2], backgroundColor: COLOR.BACKGROUND[200] },
    image: { width: SIZE[7], height: SIZE[7] },
    words: { textAlign: 'center' },
    status: { color: COLOR.SUCCESS[500] },
    fact: { gap: SIZE[0.25], marginTop: SIZE[1] },
    value: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
