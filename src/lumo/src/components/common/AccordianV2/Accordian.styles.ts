import { StyleSheet } from 'react-native';

import { type ITheme, radiusStep, sizeSteps } from '../../../theme';

type Step = number | string;

interface IPaddings {
  paddingTop?: Step;
  paddingBottom?: Step;
  paddingStart?: Step;
  paddingEnd?: Step;
}

/** In steps of the theme, but for the colours. */
export interface IAccordianSteps {
  container?: {
    marginTop?: Step;
    marginBottom?: Step;
    marginStart?: Step;
    marginEnd?: Step;
    borderWidth?: Step;
    borderRadius?: Step;
    borderColor?: string;
    backgroundColor?: string;
  };
  header?: IPaddings;
  content?: IPaddings;
}

interface Params {
  color?: string;
  stylesConfig?: IAccordianSteps;
  hasReportPage: boolean;
}

const MARGINS = { marginTop: 2, marginBottom: 2, marginStart: 2, marginEnd: 2, borderWidth: 0.12 } as const;
const PADDINGS = { paddingTop: 2, paddingBottom: 2, paddingStart: 2, paddingEnd: 2 } as const;

export function generateStyles(theme: ITheme, { color, stylesConfig, hasReportPage }: Params) {
  const { COLOR, SIZE } = theme.DLS;
  const box = stylesConfig?.container;
  return StyleSheet.create({
    container: {
      alignSelf: 'center',
      width: SIZE[41],
      maxWidth: '100%',
      borderColor: box?.borderColor || COLOR.SECONDARY[300],
      borderRadius: radiusStep(theme, box?.borderRadius, 1),
      backgroundColor: box?.backgroundColor || (hasReportPage ? COLOR.NEUTRALS.WHITE : COLOR.SECONDARY[300]),
      ...sizeSteps(theme, hasReportPage ? { ...box, marginTop: 2, marginBottom: 0.25 } : box, MARGINS),
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      ...sizeSteps(theme, stylesConfig?.header, PADDINGS),
    },
    icon: { width: SIZE[4], height: SIZE[4], marginEnd: SIZE[0.5] },
    title: { flex: 1, color: color || COLOR.NEUTRALS.BLACK },
    arrow: { width: SIZE[3], height: SIZE[3], alignItems: 'center', justifyContent: 'center' },
    arrowDown: { transform: [{ rotate: '180deg' }] },
    content: sizeSteps(theme, stylesConfig?.content, { ...PADDINGS, paddingTop: hasReportPage ? 1 : 2 }),
  });
}
