import { range } from 'es-toolkit';
import { View } from 'react-native';

import SkeletonBone from '@/lumo/src/components/common/SkeletonBone';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { mappedSizesInNumber } from '@/lumo/src/theme';

import { generateStyles } from './AddNewAddress.styles';

export function AddNewAddressAppShell() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View accessible role="progressbar" aria-label="Loading" style={[styles.page, styles.shell]}>
      {range(10).map((place) => (
        <SkeletonBone key={place} width="100%" height={mappedSizesInNumber(60)} style={styles.bone} />
      ))}
    </View>
  );
}
