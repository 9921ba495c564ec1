import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    sheet: { padding: SIZE[2], gap: SIZE[0.5] },
    form: { gap: SIZE[2.5] },
    subtitle: { color: COLOR.TEXT.SECONDARY_TEXT },
    subtitleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZE[1] },
    edit: { color: COLOR.PRIMARY[500] },
    assistiveText: { marginTop: SIZE[0.5], color: COLOR.SUCCESS[500] },
  });
