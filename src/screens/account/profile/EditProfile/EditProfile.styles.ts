import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.NEUTRALS.WHITE },
    fields: { padding: SIZE[2] },
    title: { marginBottom: SIZE[2], color: COLOR.TEXT.BRAND_TEXT },
    names: { flexDirection: 'row', justifyContent: 'space-between' },
    name: { width: '48%' },
    save: { paddingHorizontal: SIZE[2], paddingVertical: SIZE[1] },
    delete: { marginHorizontal: SIZE[2], marginBottom: SIZE[1], padding: SIZE[2] },
    deleteLabel: { textAlign: 'center', color: COLOR.ERROR[500] },
  });
