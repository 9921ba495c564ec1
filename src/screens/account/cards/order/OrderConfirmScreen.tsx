/*
 * Shows the customer that an order was placed: a status as the heading, a thank-you line with the
 * brand's name, and the order number in the success colour. The texts come in as props or
 * constants, and the component holds no state and starts nothing.
 */
import { StyleSheet, View } from 'react-native';

import { GLOBAL_CONSTANT } from '@/config/brand-constants';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export interface IOrderConfirmProps {
  orderNumber?: string;
  /** The title: "Order Confirmed". */
  orderStatus?: string;
}

const THANK_YOU_MESSAGE = `Thank you for placing an order with ${GLOBAL_CONSTANT.BRAND_FULL_NAME}.`;
/**
 * Has no blank at its end. The blank comes with the nested text, so the number 123 reads "Your
 * order number is #123".
 */
const ORDER_NUMBER_MESSAGE = 'Your order number is';

export function OrderConfirmScreen({ orderNumber = '', orderStatus = '' }: IOrderConfirmProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SUCCESS, TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={styles.block}>
      <Typography variant="heading-sm-bold" style={styles.line}>
        {orderStatus}
      </Typography>
      <Typography variant="body-base-light" color={TEXT.SECONDARY_TEXT} style={styles.line}>
        {THANK_YOU_MESSAGE}
      </Typography>
      <Typography variant="body-base-light" style={styles.line}>
        {ORDER_NUMBER_MESSAGE}
        <Typography variant="body-base-bold" color={SUCCESS[500]}>{` #${orderNumber}`}</Typography>
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ block: { alignSelf: 'center', gap: SIZE[1], width: '95%' }, line: { textAlign: 'center' } });
