/*
 * Holds the two looks of a switch, a box with a tick and a track with a knob. Both are drawn from
 * `isOn` alone and keep no state, so whoever renders them decides what they show. Colours and
 * sizes come from the theme.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import CheckBox from '@/lumo/src/components/common/CheckBox';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export function ReminderCheckIcon({ width = 18, height = 18 }: { width?: number; height?: number }) {
  // The path is drawn in the 18 by 18 units of the view box, so another width or height scales the
  // tick without touching the path.
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <Svg width={width} height={height} viewBox="0 0 18 18">
      <Path
        d="M5 9.6L7.44898 12L10.0816 9L12.7143 6"
        fill="none"
        stroke={WHITE}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

export function TickedBox({ isOn }: { isOn: boolean }) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = useTheme().DLS;
  // Outer and inner square share one colour when checked, which gives the white tick a filled
  // ground.
  const config = {
    outerSquareCheckedColor: COLOR.PRIMARY[500],
    innerSquareCheckedColor: COLOR.PRIMARY[500],
    outerSquareUncheckedColor: COLOR.TEXT.SECONDARY_TEXT,
    outerSquareStyle: { borderWidth: STROKE[2], borderRadius: BORDER_RADIUS[0.5] },
  };
  return (
    <CheckBox state={{ isChecked: isOn }} config={config}>
      {isOn && <ReminderCheckIcon width={SIZE[2]} height={SIZE[2]} />}
    </CheckBox>
  );
}

interface ISliderProps {
  isOn: boolean;
  config?: { outerContainer?: ViewStyle; innerContainer?: ViewStyle };
}

export function SlidingKnob({ isOn, config }: ISliderProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The knob moves because `trackOn` aligns it to the end of the track. Styles from `config` come
  // last and win, so a background given there hides the difference in colour between on and off.
  return (
    <View style={[styles.track, isOn && styles.trackOn, config?.outerContainer]}>
      <View testID="toggleSwitch" style={[styles.knob, config?.innerContainer]} />
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    track: {
      width: SIZE[6],
      padding: SIZE[0.25],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.DIVIDERS.LIGHT,
    },
    trackOn: { alignItems: 'flex-end', backgroundColor: COLOR.PRIMARY[500] },
    knob: { width: SIZE[3], height: SIZE[3], borderRadius: BORDER_RADIUS[2], backgroundColor: COLOR.NEUTRALS.WHITE },
  });
