import { View } from 'react-native';

import { LINE } from '../look';

export function Separator({ color = LINE, size = 1 }: { color?: string; size?: number }) {
  return <View style={{ borderTopWidth: size, borderTopColor: color }} />;
}
