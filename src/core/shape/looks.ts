import { type ImageStyle, processColor, type TextStyle, type ViewStyle } from 'react-native';

import { record } from './collections';
import { converted, either, type Shape } from './shape';
import { amount, count, filledText, number, oneOf, text } from './values';

/*
 * A browser makes the best of `opacity: "0.5"`. Android throws while it mounts the view, outside React, where no
 * boundary helps. So what the back end says about looks passes one of these.
 */

/** A text that the platform can draw as a colour. */
export const color: Shape<string> = converted(text, (value) =>
  typeof processColor(value) === 'number' ? value : undefined,
);

/** 12, "12" or "12px". */
export const pixels: Shape<number> = converted(text, (value) => number(value.replace(/px$/, '')));

const extent = converted(pixels, (value) => (value >= 0 ? value : undefined));
const percent = converted(text, (value) => (/^-?\d+(\.\d+)?%$/.test(value) ? (value as `${number}%`) : undefined));
const share = converted(number, (value) => (value >= 0 && value <= 1 ? value : undefined));
const offset = either(pixels, percent);

/** A width or a height: pixels, "50%" or "auto". */
export const dimension = either(extent, percent, oneOf(['auto']));

const each = <const Key extends string, T>(keys: readonly Key[], shape: Shape<T>) =>
  Object.fromEntries(keys.map((key) => [key, shape])) as Record<Key, Shape<T>>;

const EDGES = ['', 'Top', 'Bottom', 'Left', 'Right', 'Start', 'End'] as const;
const SIDES = [...EDGES, 'Horizontal', 'Vertical'] as const;
const CORNERS = ['', 'TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'] as const;
const ALIGNMENTS = ['flex-start', 'flex-end', 'center', 'stretch', 'baseline'] as const;

const named = <Start extends string, Part extends string, End extends string>(
  start: Start,
  parts: readonly Part[],
  end: End,
) => parts.map((part) => `${start}${part}${end}` as const);

const BOX = {
  ...each(['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'], dimension),
  ...each(named('margin', SIDES, ''), either(offset, oneOf(['auto']))),
  ...each(named('padding', SIDES, ''), either(extent, percent)),
  ...each(['top', 'bottom', 'left', 'right'], offset),
  ...each(['gap', 'rowGap', 'columnGap', 'flexGrow', 'flexShrink', 'elevation', 'shadowRadius'], extent),
  ...each(named('border', EDGES, 'Width'), extent),
  ...each(named('border', CORNERS, 'Radius'), extent),
  ...each([...named('border', EDGES, 'Color'), 'backgroundColor', 'shadowColor'], color),
  ...each(['opacity', 'shadowOpacity'], share),
  alignItems: oneOf(ALIGNMENTS),
  alignSelf: oneOf([...ALIGNMENTS, 'auto']),
  aspectRatio: amount,
  borderStyle: oneOf(['solid', 'dotted', 'dashed']),
  display: oneOf(['flex', 'none']),
  flex: number,
  flexDirection: oneOf(['row', 'column', 'row-reverse', 'column-reverse']),
  flexWrap: oneOf(['wrap', 'nowrap']),
  justifyContent: oneOf(['flex-start', 'flex-end', 'center', 'space-between', 'space-around', 'space-evenly']),
  overflow: oneOf(['visible', 'hidden']),
  position: oneOf(['relative', 'absolute']),
  shadowOffset: converted(record({ width: pixels, height: pixels }), (given) => ({ width: 0, height: 0, ...given })),
  zIndex: converted(number, Math.round),
};

/** Of a style only the keys that are named here pass, each with its kind. */
export const viewStyle: Shape<ViewStyle> = record(BOX);

/** The face is the brand's: a font that the back end names isn't on the phone. */
export const textStyle: Shape<TextStyle> = record({
  ...BOX,
  ...each(['color', 'textDecorationColor'], color),
  // Android throws at a size of 0.
  ...each(['fontSize', 'lineHeight'], converted(pixels, amount)),
  fontStyle: oneOf(['normal', 'italic']),
  fontWeight: converted(text, oneOf(['normal', 'bold', '100', '200', '300', '400', '500', '600', '700', '800', '900'])),
  letterSpacing: pixels,
  textAlign: oneOf(['auto', 'left', 'right', 'center', 'justify']),
  textAlignVertical: oneOf(['auto', 'top', 'bottom', 'center']),
  textDecorationLine: oneOf(['none', 'underline', 'line-through', 'underline line-through']),
  textTransform: oneOf(['none', 'capitalize', 'uppercase', 'lowercase']),
});

export const imageStyle: Shape<ImageStyle> = record({
  ...BOX,
  resizeMode: oneOf(['cover', 'contain', 'stretch', 'center']),
  tintColor: color,
});

/** What the back end may set on a `Typography`. This one is made to be spread. */
export const textProps = record({
  color,
  ellipsizeMode: oneOf(['head', 'middle', 'tail', 'clip']),
  nativeID: filledText,
  numberOfLines: count,
  style: textStyle,
  testID: filledText,
});
