import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** In a browser gestures need no root, so their library comes with the first screen that has one. */
export const GestureRoot = ({ children }: PropsWithChildren) => <View style={styles.root}>{children}</View>;

const styles = StyleSheet.create({ root: { flex: 1 } });
