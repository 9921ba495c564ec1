/*
 * Builds the styles of a label's box, text and icon from the theme and from a caller's overrides,
 * which are given in theme steps. `sizeSteps` gets the overrides of a part together with its
 * defaults, and its result is spread last, over what the part sets before it.
 */
import { type DimensionValue, StyleSheet } from 'react-native';

import { type ITheme, radiusStep, sizeSteps } from '../../../theme';

type Step = number | string;

interface IMargins {
  marginTop?: Step;
  marginBottom?: Step;
  marginStart?: Step;
  marginEnd?: Step;
}

/** In steps of the theme, but for the width. */
export interface IStringComponentSteps {
  container?: IMargins & {
    width?: DimensionValue;
    paddingTop?: Step;
    paddingBottom?: Step;
    paddingStart?: Step;
    paddingEnd?: Step;
    borderWidth?: Step;
    borderRadius?: Step;
  };
  text?: IMargins;
  image?: IMargins;
}

/**
 * A zero comes out as no property at all. So a ready `marginHorizontal` laid over the box isn't
 * beaten by a `marginStart` of 0.
 */
const NO_MARGINS = { marginTop: 0, marginBottom: 0, marginStart: 0, marginEnd: 0 } as const;
const BOX = { ...NO_MARGINS, paddingTop: 1, paddingBottom: 1, paddingStart: 1, paddingEnd: 1, borderWidth: 0 } as const;

/**
 * Spread after the caller's box, so these win: with a `paddingBottom` of 3 the plain box still
 * gets 0.5, which is 4 pixels. Side margins, `paddingEnd` and the border stay the caller's.
 */
const PLAIN = { marginTop: 0, marginBottom: 0, paddingTop: 1, paddingBottom: 0.5, paddingStart: 0 };

interface Params {
  stylesConfig?: IStringComponentSteps | null;
  hasSingleTreatmentProp: boolean;
}

export function generateStyles(theme: ITheme, { stylesConfig, hasSingleTreatmentProp: isPlain }: Params) {
  const { COLOR, SIZE } = theme.DLS;
  const box = stylesConfig?.container;
  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      // Not a width of 100%: with margins beside it the box would reach out of its parent.
      ...(box?.width ? { width: box.width } : { alignSelf: 'stretch' }),
      borderRadius: radiusStep(theme, box?.borderRadius, 3),
      backgroundColor: isPlain ? undefined : COLOR.PRIMARY[100],
      ...sizeSteps(theme, isPlain ? { ...box, ...PLAIN } : box, BOX),
    },
    text: {
      flexShrink: 1,
      color: isPlain ? COLOR.TEXT.SECONDARY_TEXT : COLOR.PRIMARY[500],
      ...sizeSteps(theme, stylesConfig?.text, NO_MARGINS),
    },
    image: {
      width: SIZE[2],
      height: SIZE[2],
      ...sizeSteps(theme, stylesConfig?.image, { ...NO_MARGINS, marginEnd: 1 }),
    },
  });
}
