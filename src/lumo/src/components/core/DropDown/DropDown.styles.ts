import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
    },
    FORM: { justifyContent: 'space-between', minHeight: SIZE[5.5], paddingHorizontal: SIZE[1.5] },
    FILTER: { alignSelf: 'flex-start', maxWidth: '100%', minHeight: SIZE[4], paddingHorizontal: SIZE[1] },
    label: { flexShrink: 1, color: COLOR.TEXT.SECONDARY_TEXT },
    chosenLabel: { flexShrink: 1, color: COLOR.TEXT.PRIMARY_TEXT },
    arrow: { flexShrink: 0 },
    title: { margin: SIZE[2], marginBottom: SIZE[1] },
    options: { paddingBottom: SIZE[2] },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: SIZE[2],
      minHeight: SIZE[6],
      paddingVertical: SIZE[1],
      paddingHorizontal: SIZE[2],
    },
    optionLabel: { flexShrink: 1 },
  });
