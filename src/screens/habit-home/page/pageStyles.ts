import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const pageStyles = ({ DLS: { COLOR } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    tasksPage: { flex: 1, backgroundColor: COLOR.BACKGROUND[100] },
    whitePage: { flex: 1, backgroundColor: COLOR.NEUTRALS.WHITE },
    fill: { flex: 1 },
  });
