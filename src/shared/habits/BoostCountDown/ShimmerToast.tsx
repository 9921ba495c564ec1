import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';
import { ShimmerToastV2 } from '@/shared/home/InfoBannerContainer';

/** A shining strip from edge to edge. Without content it is a thin one. */
export function ShimmerToast({ children, backgroundColor }: { children?: ReactNode; backgroundColor?: string }) {
  const { SIZE } = useTheme().DLS;
  return (
    <ShimmerToastV2 fullWidth backgroundColor={backgroundColor}>
      <View style={{ alignItems: 'center', minHeight: SIZE[1] }}>{children}</View>
    </ShimmerToastV2>
  );
}
