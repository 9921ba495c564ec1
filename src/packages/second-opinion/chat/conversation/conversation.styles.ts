import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      height: SIZE[7],
      paddingHorizontal: SIZE[0.75],
      borderBottomWidth: STROKE[2],
      borderBottomColor: COLOR.DIVIDERS.LIGHT,
    },
    backIcon: { width: SIZE[3], height: SIZE[3] },
    name: { flex: 1, marginHorizontal: SIZE[1.25] },
    messages: { flex: 1 },
    list: { padding: SIZE[1.5] },
    earlier: { alignItems: 'center', gap: SIZE[0.5], padding: SIZE[1.5] },

    row: { flexDirection: 'row', alignItems: 'flex-end', gap: SIZE[1], marginVertical: SIZE[0.5] },
    ownRow: { justifyContent: 'flex-end' },
    bubble: {
      maxWidth: '80%',
      gap: SIZE[0.25],
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    ownBubble: { backgroundColor: COLOR.PRIMARY[100] },
    failedBubble: { borderWidth: STROKE[2], borderColor: COLOR.ERROR[500] },
    time: { alignSelf: 'flex-end', color: COLOR.TEXT.SECONDARY_TEXT },
    notSent: { alignSelf: 'flex-end', color: COLOR.ERROR[500] },
    notice: { alignItems: 'center', marginVertical: SIZE[1] },
    noticeText: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    file: { justifyContent: 'center', minHeight: SIZE[5.5] },
    fileName: { color: COLOR.PRIMARY[500], textDecorationLine: 'underline' },
    medium: { width: SIZE[27], height: SIZE[27], borderRadius: BORDER_RADIUS[1], overflow: 'hidden' },

    composer: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[1],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    field: { flex: 1 },
    send: { borderRadius: SIZE[3], backgroundColor: COLOR.PRIMARY[500] },
    off: { opacity: 0.4 },
  });
