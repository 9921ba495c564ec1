import { View } from 'react-native';

import type { AddressRecord } from '@/stores/addresses';

import { AddressItem, type IAddressItemProps } from './AddressItem';
import { isChosen } from './addressRow';

export interface IAddressListingProps extends Pick<IAddressItemProps, 'source' | 'state' | 'actions'> {
  data?: readonly AddressRecord[];
  selectedAddressId?: string | null;
}

export function AddressListing({ data = [], selectedAddressId, ...forRows }: IAddressListingProps) {
  return (
    <View>
      {data.map((entry, index) => (
        <AddressItem
          key={entry.id || entry.aid || index}
          {...forRows}
          index={index}
          isSelected={isChosen(entry, selectedAddressId)}
          islastAddressItem={index === data.length - 1}
          addressData={{ ...entry, totalAddressCount: data.length }}
        />
      ))}
    </View>
  );
}
