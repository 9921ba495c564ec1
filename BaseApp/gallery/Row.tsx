import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';

/** Variants side by side, as many as fit. */
export function Row({ children }: { children?: ReactNode }) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SIZE[1.5] }}>{children}</View>
  );
}
