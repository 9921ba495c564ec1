/*
 * An amount input that the owner controls, with the outcome of the amount beside it. Typed text is
 * reduced to digits and handed to setInputTextValue. When it comes back as inputText, an effect
 * asks onChangeText for the result and keeps that in local state, the only state here. An amount
 * set from outside, such as a chosen option, takes the same path from inputText on.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';

import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, textVariant, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export interface IInputFieldProps {
  heading?: { text?: string; variant?: string };
  /**
   * Stands before the input itself, whereas rupeeSymbol belongs to the result after it.
   * WalletRecharge fills both from the same value.
   */
  symbol?: string;
  /**
   * The input shows this value and nothing else. If the owner doesn't store what setInputTextValue
   * reports, typing has no lasting effect.
   */
  inputText?: string;
  placeholder?: string;
  /** A hint after the input. */
  defaultText?: string;
  /** The result until there is an amount. */
  offerText?: string;
  /** Stands before the result. */
  rupeeSymbol?: string;
  /** Only its length counts. The owner checks the amount. */
  upperLimit?: number;
  /**
   * Shown under the box with the role of an alert. An empty string shows nothing.
   */
  errorText?: string;
  isEditable?: boolean;
  disabledColor?: string;
  config?: Partial<
    Record<'outerContainerStyles' | 'containerStyles', StyleProp<ViewStyle>> &
      Record<'symbolStyles' | 'inputTextStyles' | 'defaultTextStyles' | 'offerTextStyles', StyleProp<TextStyle>>
  >;
  actions?: {
    setInputTextValue?: (amount: string) => void;
    /** Tells the result of an amount, typed or set. It is asked again whenever it is another function. */
    onChangeText?: (amount: string) => number | string | undefined;
  };
}

/**
 * Drops everything but digits, then leading zeros: "0500" becomes "500" and "1,200" becomes
 * "1200". A decimal point goes too, so "12.50" turns into "1250". A cleared field gives "0" and
 * not an empty string, so the effect below still runs and resets the result.
 */
const wholeRupees = (typed: string) => String(Number(typed.replaceAll(/\D/g, '')));

/** The amount of a top-up, and beside it what the wallet will get. */
export function InputField(props: IInputFieldProps) {
  const { heading, symbol, inputText = '', placeholder, defaultText, offerText = '', rupeeSymbol = '' } = props;
  const { upperLimit = 0, errorText, isEditable = true, config, actions } = props;
  const styles = useThemedStyleSheet(getStyles);
  const { COLOR } = useTheme().DLS;
  // Only the first render's symbol and offer text count here. Later results come from the effect.
  const [result, setResult] = useState(rupeeSymbol + offerText);

  // Taken out of `actions` because the owner may build that object anew on each render. As a
  // dependency the object would make the effect run each time, while the function changes only
  // when its answer may.
  const onChangeText = actions?.onChangeText;
  // An empty amount keeps the result that is already shown. If the owner returns nothing or 0, the
  // result is a plain 0 after the symbol.
  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- the owner sets its own state while it answers, so it can't be asked in a render
    if (inputText) setResult(`${rupeeSymbol}${onChangeText?.(inputText) || 0}`);
  }, [inputText, onChangeText, rupeeSymbol]);

  // False while the field is editable, which a style array ignores. Otherwise it comes last in the
  // box's styles and overrides a background from config.
  const disabled = !isEditable && { backgroundColor: props.disabledColor ?? COLOR.PILLS.BACKGROUND_DISABLED };
  // maxLength limits the digits, not the value. With a limit of 10000 a customer can still type
  // 99999, and the owner's check has to refuse it. The `!!` turns empty strings into false,
  // because React Native wants text inside a text component.
  return (
    <View style={[styles.block, config?.outerContainerStyles]}>
      {!!heading?.text && (
        <Typography variant={heading.variant ?? 'body-base-bold'} style={styles.heading}>
          <RenderHtml>{heading.text}</RenderHtml>
        </Typography>
      )}
      <View style={[styles.box, config?.containerStyles, disabled]}>
        <Typography variant="subheading-regular" style={config?.symbolStyles}>
          {symbol}
        </Typography>
        <TextInput
          accessible
          accessibilityLabel="Amount"
          testID="inputText"
          allowFontScaling={false}
          value={inputText}
          placeholder={placeholder}
          placeholderTextColor={COLOR.TEXT.DISABLED_TEXT}
          keyboardType="number-pad"
          returnKeyType="done"
          maxLength={String(upperLimit).length}
          editable={isEditable}
          style={[styles.input, config?.inputTextStyles]}
          onChangeText={(typed) => actions?.setInputTextValue?.(wholeRupees(typed))}
        />
        {!!defaultText && (
          <Typography variant="tag-regular" color={COLOR.TEXT.DISABLED_TEXT} style={config?.defaultTextStyles}>
            {defaultText}
          </Typography>
        )}
        {!!result && (
          <Typography variant="subheading-bold" style={config?.offerTextStyles}>
            {result}
          </Typography>
        )}
      </View>
      {!!errorText && (
        <Typography variant="x-small" role="alert" color={COLOR.ERROR[500]} style={styles.error}>
          {errorText}
        </Typography>
      )}
    </View>
  );
}

/**
 * A TextInput doesn't get its font from Typography. The values are read from the variant that the
 * symbol uses, so that both look alike in the row.
 */
function getStyles(theme: ITheme) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = theme.DLS;
  const { fontFamily, fontSize, lineHeight } = textVariant(theme, 'subheading-regular');
  return StyleSheet.create({
    block: { paddingHorizontal: SIZE[2] },
    heading: { marginVertical: SIZE[1] },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.5],
      paddingHorizontal: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0),
    },
    input: {
      flex: 1,
      minWidth: 0,
      outlineWidth: 0,
      outlineStyle: 'solid',
      paddingVertical: SIZE[1.5],
      fontFamily,
      fontSize,
      lineHeight,
      color: COLOR.TEXT.PRIMARY_TEXT,
    },
    error: { marginTop: SIZE[0.5] },
  });
}
