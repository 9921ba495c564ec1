import type { ReactElement } from 'react';
import { FlatList, View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';

import { type IOrderHistoryCardProps, OrderHistoryCard } from './OrderHistoryCard';

interface IOrderListingProps extends Omit<IOrderHistoryCardProps, 'data'> {
  data: readonly IOrderHistoryCardProps['data'][];
  header?: ReactElement;
}

export function OrderListing({ data, header, ...card }: IOrderListingProps) {
  const { SIZE } = useTheme().DLS;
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
          <OrderHistoryCard {...card} data={item} />
        </View>
      )}
    />
  );
}
