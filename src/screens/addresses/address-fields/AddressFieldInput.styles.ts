import { StyleSheet } from 'react-native';

import { type ITheme, textVariant } from '@/lumo/src/theme';

export const LABEL_MOVE = { transitionProperty: 'transform', transitionDuration: 140 } as const;

interface Params {
  inputFocused: boolean;
  hasError: boolean;
  isEmpty: boolean;
}

export function generateStyles(theme: ITheme, { inputFocused, hasError, isEmpty }: Params) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = theme.DLS;
  const { fontFamily, fontSize } = textVariant(theme, 'subheading-regular');
  const isResting = isEmpty && !inputFocused;
  const noteColor = hasError ? COLOR.ERROR[500] : COLOR.TEXT.SECONDARY_TEXT;
  return StyleSheet.create({
    box: {
      flexDirection: 'row',
      height: SIZE[6],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: hasError ? COLOR.ERROR[500] : COLOR.NEUTRALS.TEXT_FIELD_STROKE,
    },
    input: {
      flex: 1,
      minWidth: 0,
      paddingVertical: 0,
      paddingHorizontal: SIZE[2],
      outlineStyle: 'solid',
      outlineWidth: 0,
      color: COLOR.TEXT.PRIMARY_TEXT,
      fontFamily,
      fontSize,
    },
    dropDown: { width: SIZE[6], alignItems: 'center', justifyContent: 'center' },
    chevron: { width: SIZE[2.5], height: SIZE[2.5], opacity: 0.6, transform: [{ rotate: '-90deg' }] },
    label: {
      position: 'absolute',
      top: -SIZE[1],
      left: SIZE[1.5],
      height: SIZE[2],
      justifyContent: 'center',
      paddingHorizontal: SIZE[0.5],
      backgroundColor: COLOR.NEUTRALS.WHITE,
      transformOrigin: 'left',
      transform: [
        { translateX: isResting ? SIZE[1] : 0 },
        { translateY: isResting ? SIZE[3] : 0 },
        { scale: isResting ? 1.6 : 1 },
      ],
    },
    labelText: { color: noteColor },
    // Its room is kept, or an error would move the next field away from under the finger.
    noteLine: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.75], minHeight: SIZE[3] },
    truck: { marginHorizontal: SIZE[0.25], transform: [{ scale: 1.4 }] },
    note: { flex: 1, color: noteColor },
    deliveryMessage: { color: COLOR.PRIMARY[500] },
  });
}
