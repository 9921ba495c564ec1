import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

interface Look {
  backgroundColor?: string;
  titleColor?: string;
  iconBackground?: string;
  textColor?: string;
  isActive: boolean;
  hasReportPageProp: boolean;
}

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, look: Look) =>
  StyleSheet.create({
    container: {
      paddingBottom: SIZE[2],
      backgroundColor: look.hasReportPageProp ? COLOR.BACKGROUND[100] : look.backgroundColor || 'transparent',
    },
    titleRow: { flexDirection: 'row' },
    // The first line stands level with the chevron.
    title: { flex: 1, marginVertical: SIZE[0.5], color: look.titleColor || COLOR.TEXT.PRIMARY_TEXT },
    leadingIcon: { marginEnd: SIZE[2] },
    chevron: {
      width: SIZE[3],
      height: SIZE[3],
      marginStart: SIZE[0.5],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: look.iconBackground || 'transparent',
      transform: [{ rotate: look.isActive ? '0deg' : '180deg' }],
    },
    text: {
      marginTop: SIZE[2],
      color: (!look.hasReportPageProp && look.textColor) || COLOR.TEXT.SECONDARY_TEXT,
    },
    divider: { height: SIZE[0.12], marginTop: SIZE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
  });
