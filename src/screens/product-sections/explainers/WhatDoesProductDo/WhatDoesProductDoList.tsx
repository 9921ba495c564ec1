/*
 * Shows timeline cards in a horizontal list, each in a cell of fixed width.
 */
import { FlatList, View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';

import { ROW_ENDS } from '../../cardLooks';
import { type IWhatDoesProductDoProps, WhatDoesProductDo } from './WhatDoesProductDo';

export interface IWhatDoesProductDoListProps {
  data?: readonly IWhatDoesProductDoProps[];
}

/** The line runs between the cards only. */
export function WhatDoesProductDoList({ data }: IWhatDoesProductDoListProps) {
  const { SIZE } = useTheme().DLS;
  if (!data?.length) return null;
  // The overrides follow the item's own props, so they win over flags in the data. With three
  // cards, card 0 loses its left line and card 2 its right; a single card loses both.
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={ROW_ENDS}
      data={data}
      renderItem={({ item, index }) => (
        <View style={{ width: SIZE[25] }}>
          <WhatDoesProductDo
            {...item}
            {...(index === 0 && { isDisplayLeftDashedView: false })}
            {...(index === data.length - 1 && { isDisplayRightDashedView: false })}
          />
        </View>
      )}
    />
  );
}
