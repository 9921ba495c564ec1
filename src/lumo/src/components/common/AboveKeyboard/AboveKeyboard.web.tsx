import type { ReactNode } from 'react';
import { View } from 'react-native';

/** A browser makes room for its keyboard by itself. */
export const AboveKeyboard = ({ children }: { children?: ReactNode }) => <View style={{ flex: 1 }}>{children}</View>;
