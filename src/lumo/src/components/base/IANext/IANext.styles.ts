/*
 * Makes a square of SIZE[5] that fades to 0.4 opacity while disabled.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { SIZE } }: ITheme, { disabled }: { disabled: boolean }) =>
  StyleSheet.create({
    container: { width: SIZE[5], height: SIZE[5], opacity: disabled ? 0.4 : 1 },
  });
