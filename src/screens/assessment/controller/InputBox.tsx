/*
 * Shows a text field with a send button and hands over what was typed as a single answer record.
 * The typed text is the only source: whether it is in range and whether it can be sent are worked
 * out anew on each render. A step of type number accepts just digits with one decimal point and is
 * held to limits, while other text goes out as it stands. The button and the keyboard's send key
 * share one path.
 */
import { useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, textVariant, useTheme } from '@/lumo/src/theme';
import type { IAnswerRecord, OptionId } from '@/stores/form-questions';

import type { IValidation } from './formConfig';

interface IInputBoxProps {
  state: {
    textType?: string;
    isSubmitting?: boolean;
    option?: OptionId;
    validation?: IValidation;
    question?: string;
    /** What the customer had typed before the box went away. */
    draft?: string;
  };
  actions: { onSubmit: (answers: readonly IAnswerRecord[]) => void };
}

const PLACEHOLDER = 'Enter Message here';
const PLACEHOLDER_COLOR = '#ababab';
/**
 * On iOS the 'number-pad' keyboard has no decimal point, which a weight such as 72.5 needs.
 */
const NUMBER_PAD = Platform.OS === 'ios' ? 'numeric' : 'number-pad';
/** Also what is on its way to a number: nothing yet, or "72.". */
const NUMBER = /^(\d+\.?\d*)?$/;

function limitsOf({ option, question, validation }: IInputBoxProps['state']) {
  // Age is tested first, so option 2 with the question 'weight' still gets the age limits. A step
  // that is neither gets undefined and falls back to the defaults in InputBox.
  if (option === 2 || question === 'age') return validation?.age;
  return option === 3 || question === 'weight' ? validation?.weight : undefined;
}

/** The bar in which an answer is typed. */
export function InputBox({ state, actions }: IInputBoxProps) {
  const { textType, isSubmitting = false, option = '', draft = '' } = state;
  const { COLOR, SIZE } = useTheme().DLS;
  const styles = useThemedStyleSheet(getStyles);
  // The draft is only the starting value; a draft that changes while the box is mounted doesn't
  // replace the text.
  const [text, setText] = useState(draft);
  // Never goes back to false, so the message stays once the field has been focused, even after it
  // loses focus.
  const [hasHadFocus, setHasHadFocus] = useState(false);
  // The defaults apply to each limit by itself: a configuration with only a lowerLimit of 18 gives
  // 18 to 100.
  const { lowerLimit = 10, upperLimit = 100, message } = limitsOf(state) ?? {};
  // Switches on both the filter in onChangeText and the range check. A change that the filter
  // refuses isn't stored, so the controlled field keeps its former text.
  const isNumber = textType === 'number';
  // The limits themselves are allowed. An unfinished "72." counts as 72 and can be sent, with its
  // point, if 72 is in range.
  const isOutOfRange = isNumber && (Number(text) < lowerLimit || Number(text) > upperLimit);
  // Only an empty text is refused outside number steps; spaces alone count as an answer.
  const isDisabled = !text || isSubmitting || isOutOfRange;

  function send(): void {
    // The check is needed here as well, because the keyboard's send key calls this without passing
    // the button's disabled state. The text is neither trimmed nor cleared.
    if (!isDisabled) actions.onSubmit([{ text, option }]);
  }

  return (
    <View>
      {hasHadFocus && !!message && (
        <View style={styles.strip}>
          <Typography variant="body-base-regular" color={COLOR.NEUTRALS.WHITE} style={styles.message}>
            {message}
          </Typography>
        </View>
      )}
      <View style={styles.bar}>
        <TextInput
          accessibilityLabel="Your answer"
          accessibilityHint={message}
          allowFontScaling={false}
          keyboardType={isNumber ? NUMBER_PAD : 'default'}
          placeholder={PLACEHOLDER}
          placeholderTextColor={PLACEHOLDER_COLOR}
          returnKeyType="send"
          style={styles.field}
          value={text}
          onChangeText={(next) => (!isNumber || NUMBER.test(next)) && setText(next)}
          onFocus={() => setHasHadFocus(true)}
          onSubmitEditing={send}
        />
        <CustomPressable accessibilityLabel="Send" disabled={isDisabled} style={styles.send} onPress={send}>
          <Svg width={SIZE[3]} height={SIZE[3]} viewBox="0 0 24 24">
            <Path
              d="M2 3 23 12 2 21l2.5-7.5L15 12 4.5 10.5Z"
              fill={isDisabled ? COLOR.TEXT.DISABLED_TEXT : COLOR.PRIMARY[500]}
            />
          </Svg>
        </CustomPressable>
      </View>
    </View>
  );
}

function getStyles(theme: ITheme) {
  const { BORDER_RADIUS, COLOR, SIZE } = theme.DLS;
  // The native field isn't a Typography, so it takes its font from the theme's text variant
  // directly.
  const { fontFamily, fontSize } = textVariant(theme, 'subheading-regular');
  return StyleSheet.create({
    strip: {
      padding: SIZE[1],
      borderTopLeftRadius: BORDER_RADIUS[1],
      borderTopRightRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.ERROR[400],
    },
    message: { textAlign: 'center' },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: SIZE[1],
      paddingLeft: SIZE[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    field: {
      flex: 1,
      minWidth: 0,
      height: SIZE[6],
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[3],
      backgroundColor: COLOR.DIVIDERS.LIGHT,
      color: COLOR.TEXT.PRIMARY_TEXT,
      fontFamily,
      fontSize,
    },
    send: { alignItems: 'center', justifyContent: 'center', width: SIZE[7], height: SIZE[6] },
  });
}
