import { StyleSheet } from 'react-native';

import { type ITheme, mappedSizesInNumber } from '@/lumo/src/theme';

interface ILook {
  category: string;
  active: boolean;
  hasTag: boolean;
}

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme, look: ILook) =>
  StyleSheet.create({
    // The tag stands out at the top, where a scrolling row would cut it off.
    slide: { flexGrow: 1, paddingTop: SIZE[2] },
    card: {
      flexGrow: 1,
      marginBottom: SIZE[1],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      borderWidth: STROKE[3],
      borderColor: look.active ? COLOR.CATEGORY(look.category)[400] : COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.BACKGROUND[200],
    },
    product: { flexGrow: 1 },
    picture: { alignSelf: 'center', width: SIZE[10], height: SIZE[10], marginTop: look.hasTag ? SIZE[1] : 0 },
    name: { marginTop: SIZE[1], marginBottom: SIZE[0.25] },
    tag: { position: 'absolute', top: -SIZE[2], left: 0, right: 0, alignItems: 'center' },
    button: {
      alignItems: 'center',
      marginVertical: SIZE[1],
      paddingVertical: mappedSizesInNumber(10),
      paddingHorizontal: SIZE[1],
      borderRadius: SIZE[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    buttonLabel: { textAlign: 'center', color: COLOR.PRIMARY[500] },
  });
