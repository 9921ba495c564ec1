/*
 * Holds two style factories for the variants. The first serves the group layout as well as the
 * pills and pictures; the second serves the cards with a description. Both take the selection,
 * which changes colours but no sizes, so nothing shifts when another option is chosen.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

interface ILook {
  /**
   * Left out by callers that need just the layout; undefined gives the unselected colours.
   */
  isSelected?: boolean;
}

/**
 * largePictureOption, largeFrame and largePictureLabel hold differences and must follow their base
 * style in an array. largePicture replaces picture outright, so it carries both width and height.
 */
export const variantStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { isSelected }: ILook) =>
  StyleSheet.create({
    selector: { gap: SIZE[2], marginHorizontal: SIZE[2], marginVertical: SIZE[1] },
    group: { gap: SIZE[1] },
    // The cards' shadows need room in a row that clips.
    scrollingRow: { gap: SIZE[1.5], paddingBottom: SIZE[0.5] },
    wrappingRow: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZE[1.5] },

    pill: {
      alignSelf: 'flex-start',
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
      borderWidth: SIZE[0.12],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: SIZE[3],
      backgroundColor: isSelected ? COLOR.PRIMARY[500] : COLOR.NEUTRALS.WHITE,
    },

    pictureOption: { alignItems: 'center', gap: SIZE[0.5] },
    largePictureOption: { width: SIZE[9], minHeight: SIZE[9], marginBottom: SIZE[1] },
    frame: {
      padding: SIZE[0.5],
      overflow: 'hidden',
      borderWidth: SIZE[0.12],
      borderColor: isSelected ? COLOR.PRIMARY[500] : COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    largeFrame: { padding: 0 },
    picture: { width: SIZE[5], height: SIZE[5] },
    largePicture: { width: SIZE[7], height: SIZE[7] },
    pictureLabel: { width: SIZE[6], textAlign: 'center' },
    largePictureLabel: { width: '100%' },
  });

/**
 * Width and height are fixed, so cards in a row stay equal whatever their texts. The label may
 * shrink, which leaves room for the chevron beside a long one.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { isSelected }: ILook) =>
  StyleSheet.create({
    card: {
      width: SIZE[17],
      height: SIZE[25],
      overflow: 'hidden',
      borderWidth: SIZE[0.12],
      borderColor: isSelected ? COLOR.PRIMARY[500] : COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: isSelected ? COLOR.PRIMARY[500] : COLOR.BACKGROUND[200],
      boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)',
    },
    picture: { width: '100%', height: SIZE[14] },
    texts: { gap: SIZE[0.25], padding: SIZE[1] },
    labelRow: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    label: { flexShrink: 1 },
  });
