import { View } from 'react-native';

import { FullWidthSkeleton } from '@/lumo/src/components/common/HabitInternalAppShell';

const HEIGHTS = [5, 40, 80, 5, 80, 40, 5, 40, 80, 5];

/** A boost that is on its way. */
export const BoostAppShell = ({ appShell }: { appShell?: { aspectRatio?: number } }) => (
  <View style={{ width: '100%', aspectRatio: appShell?.aspectRatio ?? 0.8, overflow: 'hidden' }}>
    <FullWidthSkeleton testID="boost-skeleton" heights={HEIGHTS} />
  </View>
);
