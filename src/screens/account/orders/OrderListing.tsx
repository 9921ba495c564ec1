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
      contentContainerStyle={{ gap: SIZE[1.5], paddingBottom: SIZE[3] }}
      renderItem={({ item }) => (
        <View style={{ alignSelf: 'center', width: '95%' }}>
          <OrderHistoryCard {...card} data={item} />
        </View>
      )}
    />
  );
}
