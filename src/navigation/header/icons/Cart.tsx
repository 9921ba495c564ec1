import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';

import { type IHeaderIconProps, Trolley } from './figures';
import { IconBadge } from './IconBadge';

export function Cart({ count = 0, color }: IHeaderIconProps) {
  const { STATIC_SIZE } = useTheme().DLS;
  const place = { top: -5, right: -5, minWidth: STATIC_SIZE[2], minHeight: STATIC_SIZE[2] };
  return (
    <View>
      <Trolley color={color} />
      {count > 0 && <IconBadge text={String(count)} place={place} testID="cartCount" />}
    </View>
  );
}
