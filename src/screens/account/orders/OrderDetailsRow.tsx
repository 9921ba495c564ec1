/*
 * Shows the facts of one order in two rows, number and total above, dates below. The payment mode
 * serves as the title of the total, and both dates go through formatDate. Items that share a row
 * divide its width equally.
 */
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';

import { formatDate } from './formatDate';
import type { OrderHistoryEntry } from './orderShapes';

type IOrderDetialsProps = Pick<
  OrderHistoryEntry,
  'orderId' | 'paymentMode' | 'total' | 'timestamp' | 'expectedDelivery'
>;

export function OrderDetailsRow({ orderId, paymentMode, total, timestamp, expectedDelivery }: IOrderDetialsProps) {
  const texts = useLocalisationContext();
  const row = { flexDirection: 'row', gap: useTheme().DLS.SIZE[1] } as const;
  // A falsy total leaves out the ₹ sign along with the number. Without an expected delivery its
  // item is missing, and the order date has the second row to itself.
  return (
    <>
      <View style={row}>
        <OrderDetailsItem title={texts.ORDER_HISTORY_ORDERID_TEXT} text={`#${orderId}`} />
        <OrderDetailsItem title={paymentMode} text={total ? `₹${total}` : ''} />
      </View>
      <View style={row}>
        <OrderDetailsItem title={texts.ORDER_HISTORY_ORDER_PLACED_TEXT} text={formatDate(timestamp)} />
        {!!expectedDelivery && (
          <OrderDetailsItem title={texts.ORDER_HISTORY_ORDER_EXPECTED_LABEL} text={formatDate(expectedDelivery)} />
        )}
      </View>
    </>
  );
}

/**
 * The title is also the testID of the value, so a changed text changes what a test has to look
 * for.
 */
function OrderDetailsItem({ title = '', text }: { title?: string; text: string }) {
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={{ flex: 1 }}>
      <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
        {title}
      </Typography>
      <Typography testID={title} variant="body-base-bold" color={TEXT.PRIMARY_TEXT}>
        {text}
      </Typography>
    </View>
  );
}
