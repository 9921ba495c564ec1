/*
 * Renders one single-character input for each entry of `digits` and reports every edit as a whole
 * new array, which the parent is expected to pass back. Typing, deleting and focusing all work on
 * the `latest` ref, which runs ahead of the props between an edit and the next render.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

interface ICodeBoxesProps {
  /** One for each box; "" while it is empty. */
  digits: readonly string[];
  isFaulty: boolean;
  onChange: (digits: readonly string[]) => void;
}

/** A code, a digit to a box. The focus follows the typing, and is in the first box whenever all are empty. */
export function CodeBoxes({ digits, isFaulty, onChange }: ICodeBoxesProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const boxes = useRef<(ComponentRef<typeof TextInput> | null)[]>([]);
  // The next box gets the focus before the view knows the digit that was just typed.
  const latest = useRef(digits);
  const isEmpty = digits.every((digit) => !digit);

  // Brings the ref back in step when the parent replaces the digits itself, for example by
  // clearing them.
  useEffect(() => {
    latest.current = digits;
  }, [digits]);
  useEffect(() => {
    if (isEmpty) boxes.current[0]?.focus();
  }, [isEmpty]);

  // The ref is set before the focus moves, because focusing runs `skipBackToGap`, which reads it.
  // Typing 7 in the second box of 4,_,_,_ gives 4,7,_,_ and focuses the third; after the last box
  // there is no next one and the focus stays. `with` copies, so the parent's array is left as it
  // was.
  function write(place: number, digit: string, nextPlace: number): void {
    latest.current = latest.current.with(place, digit);
    onChange(latest.current);
    boxes.current[nextPlace]?.focus();
  }

  // A filled box may be focused to correct it, but an empty one passes the focus to the first gap:
  // in 4,_,_,_ a press on the fourth box lands in the second.
  function skipBackToGap(place: number): void {
    const gap = latest.current.indexOf('');
    if (!latest.current[place] && gap < place) boxes.current[gap]?.focus();
  }

  return (
    <View style={styles.row}>
      {digits.map((digit, place) => (
        <TextInput
          key={place}
          ref={(box) => void (boxes.current[place] = box)}
          accessibilityLabel={`OTP digit ${place + 1}`}
          allowFontScaling={false}
          keyboardType="number-pad"
          maxLength={1}
          selectTextOnFocus
          value={digit}
          style={[styles.box, isFaulty && styles.faulty]}
          onChangeText={(typed) => write(place, typed, typed ? place + 1 : place)}
          onKeyPress={({ nativeEvent: { key } }) => {
            // Backspace in an empty box changes no text, so `onChangeText` can't report it. This
            // clears the box before and moves there.
            if (key === 'Backspace' && !digit && place > 0) write(place - 1, '', place - 1);
          }}
          onFocus={() => skipBackToGap(place)}
        />
      ))}
    </View>
  );
}

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE, TYPOGRAPHY } }: ITheme) {
  const { fontFamily, fontSize } = TYPOGRAPHY.VARIANTS['heading-sm-bold'];
  return StyleSheet.create({
    row: { flexDirection: 'row', gap: SIZE[1.5] },
    box: {
      width: SIZE[6],
      height: SIZE[6],
      padding: 0,
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
      fontFamily,
      fontSize,
      textAlign: 'center',
      color: COLOR.TEXT.PRIMARY_TEXT,
    },
    faulty: { borderColor: COLOR.ERROR[500] },
  });
}
