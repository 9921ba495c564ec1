/*
 * Draws the chevron at the end of a row, adding the closedChevron style while isOpen is false; the
 * open state is the chevron without it.
 */
import { View } from 'react-native';

import Chevron from '@/lumo/src/components/common/Chevron';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './sections.styles';

export function OpenMark({ isOpen }: { isOpen: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <View style={!isOpen && styles.closedChevron}>
      <Chevron color={BLACK} />
    </View>
  );
}
