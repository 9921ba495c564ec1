/*
 * Builds the styles of the mini assessment from the theme and from whether the screen has a
 * header.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * Without a header the back button floats over the top left corner and takes no room in the
 * layout, so the page starts lower, at SIZE[8] instead of SIZE[5]. Its zIndex keeps it above the
 * page that is drawn after it. The footer has a fixed height and stands outside the scrolled part.
 */
export const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { showHeader }: { showHeader: boolean }) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: COLOR.SECONDARY[500] },
    back: { position: 'absolute', top: SIZE[2], left: SIZE[2], zIndex: 1 },
    page: { marginTop: SIZE[showHeader ? 5 : 8] },
    body: { gap: SIZE[2], paddingBottom: SIZE[3] },
    titles: { alignItems: 'center', gap: SIZE[1] },
    title: { maxWidth: '85%', textAlign: 'center' },
    subTitle: { maxWidth: '65%', textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    slider: {
      marginTop: SIZE[1],
      borderColor: COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    sliderText: { color: COLOR.TEXT.PRIMARY_TEXT },
    offer: { width: '85%', alignSelf: 'center', borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.NEUTRALS.WHITE },
    footer: {
      height: SIZE[9],
      justifyContent: 'center',
      paddingHorizontal: SIZE[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    button: { paddingVertical: SIZE[1.5] },
    buttonIcon: { width: SIZE[2.5], height: SIZE[2.5] },
  });
