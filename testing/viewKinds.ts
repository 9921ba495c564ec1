// What the native views take, for checks of any kind: this file knows neither Jest nor React Native.
type Kind = (value: unknown) => boolean;
/**
 * The order matters, as patterns overlap: `lineHeight` meets the number line before the one for
 * lengths, so "50%" fails there but fits `height`.
 */
type Kinds = readonly (readonly [name: RegExp, kind: Kind])[];

/**
 * Converts nothing: the text "2" fails, and so do NaN and Infinity.
 */
const isNumber: Kind = Number.isFinite;
const isText: Kind = (value) => typeof value === 'string';
const isFlag: Kind = (value) => typeof value === 'boolean';
const isFunction: Kind = (value) => typeof value === 'function';
const isAboveZero: Kind = (value) => isNumber(value) && Number(value) > 0;
/**
 * Zero passes here, unlike in `isAboveZero`; -7 and 1.5 fail.
 */
const isCount: Kind = (value) => Number.isInteger(value) && Number(value) >= 0;
/** A text that is no colour is left out by the platform. */
const isColor: Kind = (value) => isText(value) || isNumber(value);
/**
 * "50%", "-2.5%" and "auto" fit, but "50" and "10px" do not: a bare size must be a real number.
 */
const isLength: Kind = (value) => isNumber(value) || (typeof value === 'string' && /^(-?[\d.]+%|auto)$/.test(value));
/**
 * Compares whole words, so "flex" does not pass for "flex-start".
 */
const among =
  (options: string): Kind =>
  (value) =>
    typeof value === 'string' && options.split('|').includes(value);

/** The first line that names a key holds. */
export const STYLES: Kinds = [
  [/color$/i, isColor],
  [/^fontSize$/, isAboveZero],
  [/^(border.*Width|flex|flexGrow|flexShrink|elevation|zIndex|lineHeight|letterSpacing|aspectRatio)$/, isNumber],
  [/(opacity|shadowRadius)$/i, isNumber],
  [/^(margin|padding|inset|(top|bottom|left|right|start|end|flexBasis)$)|(width|height|gap|radius)$/i, isLength],
  [
    /^(align(Items|Self|Content)|justifyContent)$/,
    among('auto|flex-start|flex-end|center|stretch|baseline|space-between|space-around|space-evenly'),
  ],
  [/^flexDirection$/, among('row|column|row-reverse|column-reverse')],
  [/^flexWrap$/, among('wrap|nowrap|wrap-reverse')],
  [/^position$/, among('absolute|relative|static')],
  [/^display$/, among('flex|none|contents')],
  [/^overflow$/, among('visible|hidden|scroll')],
  [/^borderStyle$/, among('solid|dotted|dashed')],
  [/^pointerEvents$/, among('auto|none|box-none|box-only')],
  [/^textAlign$/, among('auto|left|right|center|justify')],
  [/^textTransform$/, among('none|capitalize|uppercase|lowercase')],
  [/^fontWeight$/, (value) => /^(normal|bold|[1-9]00)$/.test(String(value))],
];

/**
 * Keys are matched with their case. The last line takes `true` as well as a function for a
 * handler, but no other value such as a text or a number.
 */
export const PROPS: Kinds = [
  [/^(numberOfLines|maxLength)$/, isCount],
  [/^(color|placeholderTextColor|selectionColor)$/, isColor],
  [/^(testID|nativeID|id|accessibility(Label|Hint|Role)|aria-label|role)$/, isText],
  [/^(accessible|collapsable|disabled|editable|focusable|horizontal|multiline|selectable|allowFontScaling)$/, isFlag],
  [/^(autoPlay|loop|pagingEnabled|scrollEnabled|adjustsFontSizeToFit)$/, isFlag],
  [/^(snapToInterval|scrollEventThrottle|minimumFontScale|speed)$/, isNumber],
  [/^ellipsizeMode$/, among('head|middle|tail|clip')],
  [/^on[A-Z]/, (value) => isFunction(value) || value === true],
];

/**
 * Null and undefined fit every key, and a key that no pattern names fits with any value, so only
 * known keys can fail. For `opacity` and "2", the pattern finds `isNumber`, which gives false;
 * `??` keeps that false, where `||` would turn it into true.
 */
export const fits = (kinds: Kinds, key: string, value: unknown): boolean =>
  value === undefined || value === null || (kinds.find(([name]) => name.test(key))?.[1](value) ?? true);
