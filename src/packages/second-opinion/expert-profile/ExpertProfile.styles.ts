import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) => {
  const [stripHeight, buttonHeight] = [SIZE[9.75], SIZE[7]];
  return StyleSheet.create({
    body: { paddingBottom: stripHeight + buttonHeight + SIZE[1] },
    hidden: { display: 'none' },
    centred: { textAlign: 'center' },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    onBrand: { color: COLOR.BACKGROUND[500] },

    headerPhoto: { width: SIZE[4.5], height: SIZE[4.5], marginEnd: SIZE[1], borderRadius: SIZE[2.25] },
    headerTexts: { flex: 1 },

    person: { alignItems: 'center', gap: SIZE[1], paddingHorizontal: SIZE[2], paddingBottom: SIZE[2] },
    photo: { width: SIZE[20], height: SIZE[20], borderRadius: SIZE[10] },
    rating: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], minHeight: SIZE[5.5] },
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.5],
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.PRIMARY[500],
    },
    underline: { position: 'absolute', right: 0, bottom: -SIZE[0.5], left: 0 },
    banner: { justifyContent: 'center', height: SIZE[6], overflow: 'hidden' },
    figures: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      paddingVertical: SIZE[2],
      backgroundColor: COLOR.SECONDARY[100],
    },
    figure: {
      flexDirection: 'row',
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[1],
    },
    dividedFigure: { borderRightWidth: STROKE[2], borderRightColor: COLOR.DIVIDERS.LIGHT },

    tabs: { flexDirection: 'row', backgroundColor: COLOR.BACKGROUND[500] },
    tab: {
      flex: 1,
      justifyContent: 'center',
      height: SIZE[6],
      borderBottomWidth: STROKE[3],
      borderBottomColor: COLOR.DIVIDERS.LIGHT,
    },
    selectedTab: { borderBottomColor: COLOR.PRIMARY[500] },
    selectedLabel: { color: COLOR.PRIMARY[500] },

    footer: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
    // A browser shows the whole animation, which can leave room beside it.
    footerStrip: { height: stripHeight, overflow: 'hidden', backgroundColor: COLOR.PRIMARY[100] },
    footerButton: { justifyContent: 'center', height: buttonHeight, backgroundColor: COLOR.PRIMARY[500] },
  });
};
