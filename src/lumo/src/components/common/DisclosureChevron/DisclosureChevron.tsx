import { StyleSheet, View } from 'react-native';

import Chevron, { type IChevronProps } from '../Chevron';

/** Points up while what it opens is open, and down while it is closed. */
export function DisclosureChevron({ isOpen, ...chevron }: IChevronProps & { isOpen: boolean }) {
  return (
    <View style={!isOpen && styles.turned}>
      <Chevron {...chevron} />
    </View>
  );
}

const styles = StyleSheet.create({ turned: { transform: [{ rotate: '180deg' }] } });
