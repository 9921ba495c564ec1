/*
 * Renders the full-width bar with the button that moves the chat on. The caller decides through
 * its state whether the button is disabled or loading; the component keeps no state of its own and
 * reports a press through onClick.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

interface INextButtonProps {
  state: { label?: string; isDisabled?: boolean; isLoading?: boolean };
  actions: { onClick: () => void };
}

/**
 * Loading blocks presses just as isDisabled does, but only isDisabled dims the button, so the
 * spinner shows at full strength.
 */
export function NextButton({ state: { label, isDisabled = false, isLoading = false }, actions }: INextButtonProps) {
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  const styles = useThemedStyleSheet(getStyles);
  // An empty label falls back to 'Next' too. The text also serves as the accessibility label,
  // since the spinner takes its place on screen while loading.
  const text = label || 'Next';
  return (
    <View style={styles.bar}>
      <CustomPressable
        accessibilityLabel={text}
        aria-busy={isLoading}
        disabled={isDisabled || isLoading}
        style={[styles.button, isDisabled && styles.disabled]}
        onPress={() => actions.onClick()}
      >
        {isLoading ? (
          <ActivityIndicator color={WHITE} />
        ) : (
          <Typography variant="cta-label-lg" color={WHITE}>
            {text}
          </Typography>
        )}
      </CustomPressable>
    </View>
  );
}

/**
 * The negative offset of 2px casts the shadow upwards, over what lies above the bar.
 */
const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      paddingVertical: SIZE[1.5],
      paddingHorizontal: SIZE[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
      boxShadow: `0 -2px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.08)}`,
    },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[6],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    disabled: { opacity: 0.5 },
  });
