/*
 * Draws two bones, 70% and 50% wide, in place of an address that is still loading. They stand in
 * the same `strip` style as the real strip, and assistive technology meets them as one progress
 * bar.
 */
import { View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { mappedSizesInNumber } from '@/lumo/src/theme';

import { generateStyles } from './CartAddressItem.styles';

export function CartAddressItemAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  const height = mappedSizesInNumber(15);
  return (
    <View accessible role="progressbar" aria-label="Loading the address" style={styles.strip}>
      <View style={styles.bones}>
        <SkeletonBone width="70%" height={height} style={styles.bone} />
        <SkeletonBone width="50%" height={height} style={styles.bone} />
      </View>
    </View>
  );
}
