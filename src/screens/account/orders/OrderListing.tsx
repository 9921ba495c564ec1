/*
 * Lists the orders as cards below a header that scrolls with them. The state of the one running
 * cancellation is merged into the data of the order that it is about, while the other cards get
 * their plain order and can skip rendering. Remaining props, such as actions and isError, go to
 * each card unchanged.
 */
import type { ReactElement } from 'react';
import { FlatList, View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';

import { type ICancellationOfOrder, type IOrderHistoryCardProps, OrderHistoryCard } from './OrderHistoryCard';
import type { OrderHistoryEntry } from './orderShapes';

interface IOrderListingProps extends Omit<IOrderHistoryCardProps, 'data'> {
  data?: readonly OrderHistoryEntry[];
  cancellation?: ICancellationOfOrder;
  header?: ReactElement;
}

/** The other cards stay as they are while an order is cancelled. */
const isAbout = (orderId: string, { isCancelling, isCancelled }: ICancellationOfOrder) =>
  isCancelling?.orderId === orderId || isCancelled?.orderId === orderId;

export function OrderListing({ data = [], cancellation = {}, header, ...card }: IOrderListingProps) {
  const { SIZE } = useTheme().DLS;
  // Without orders the header is left out too, so the caller has to show a heading of its own.
  if (data.length === 0) return null;
  return (
    <FlatList
      data={data}
      keyExtractor={({ orderId }) => orderId}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={{ marginBottom: SIZE[1.5] }}
      contentContainerStyle={{ paddingBottom: SIZE[1.5] }}
      renderItem={({ item }) => (
        <View style={{ alignSelf: 'center', width: '95%', marginBottom: SIZE[1.5] }}>
          <OrderHistoryCard {...card} data={{ ...item, ...(isAbout(item.orderId, cancellation) && cancellation) }} />
        </View>
      )}
    />
  );
}
