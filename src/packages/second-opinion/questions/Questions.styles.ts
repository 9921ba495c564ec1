/*
 * Holds the styles of the question feed's front page: the header with its filters and search
 * strip, the list and the button over it. The components of the page each pass the same function
 * to the themed style hook, so a change here can reach several of them.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

/**
 * Some values depend on each other. The floating button stands SIZE[4.25] above the bottom and is
 * SIZE[6.25] high, which makes 10.5 steps if the scale is even, and the list's padding of SIZE[11]
 * just covers that. Raise the padding along with either value. The colour of the placeholder is
 * also read by the search strip for its icon, so it has to stay in that style.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    tab: { flex: 1 },
    error: { margin: SIZE[2], textAlign: 'center' },
    header: { paddingVertical: SIZE[0.75], borderBottomWidth: STROKE[2], borderBottomColor: COLOR.DIVIDERS.LIGHT },
    filters: { gap: SIZE[1.25], paddingVertical: SIZE[0.75], paddingHorizontal: SIZE[2] },
    pill: {
      paddingVertical: SIZE[0.25],
      paddingHorizontal: SIZE[1.25],
      borderWidth: 1.2,
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.PRIMARY[500],
      backgroundColor: COLOR.PRIMARY[100],
    },
    pillLabel: { color: COLOR.PRIMARY[500] },
    searchStrip: { paddingVertical: SIZE[0.75], paddingHorizontal: SIZE[2] },
    searchBox: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      height: SIZE[6],
      paddingHorizontal: SIZE[1.5],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    placeholder: { flexShrink: 1, color: COLOR.TEXT.SECONDARY_TEXT },
    // The last card's controls can be scrolled clear of the floating button.
    list: { paddingBottom: SIZE[11] },
    fab: {
      height: SIZE[6.25],
      borderRadius: SIZE[1.5],
      boxShadow: `0 2px 8px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.25)}`,
    },
    floating: { position: 'absolute', right: SIZE[2], bottom: SIZE[4.25] },
    belowList: { marginVertical: SIZE[1], marginHorizontal: SIZE[2] },
  });
