/*
 * Gives the logo's press area a minimum height and centres its content vertically.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { STATIC_SIZE } }: ITheme) =>
  StyleSheet.create({ area: { minHeight: STATIC_SIZE[5.5], justifyContent: 'center' } });
