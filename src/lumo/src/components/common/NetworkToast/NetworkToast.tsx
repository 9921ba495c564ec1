/*
 * Draws a strip whose icon, wording, colours and button all follow from isConnected. It holds no
 * state and starts no timer, so it stays for as long as its owner draws it. Being positioned
 * absolutely, it lies over the foot of its parent and doesn't push other content up.
 */
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import CustomPressable from '../CustomPressable';
import Typography from '../Typography';
import { NetworkIcon } from './NetworkIcon';

export interface INetworkToastProps {
  /**
   * Left out, it counts as not connected, and the error message shows.
   */
  isConnected?: boolean;
  resumedMessage?: string;
  errorMessage?: string;
  /**
   * Shown only while the connection is gone; once it is back, the icon appears and the button is
   * left out.
   */
  buttonText?: string;
}

/** Tells at the foot of its parent that the connection is gone, or back. Its owner decides for how long. */
export function NetworkToast({
  isConnected = false,
  resumedMessage = 'Internet connection resumed!',
  errorMessage = 'You seem to be not connected to the internet, please check your connection.',
  buttonText = 'Retry',
}: INetworkToastProps) {
  const styles = useThemedStyleSheet(generateStyles, { isConnected });
  return (
    <View role="alert" aria-live="polite" style={styles.strip}>
      {isConnected && <NetworkIcon />}
      <Typography variant="tag-regular" style={styles.message}>
        {isConnected ? resumedMessage : errorMessage}
      </Typography>
      {!isConnected && (
        <CustomPressable accessibilityRole="button" activeOpacity={0.8} hitSlop={6} style={styles.button}>
          <Typography variant="cta-label-sm" style={styles.label}>
            {buttonText}
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
}

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { isConnected }: { isConnected: boolean }) {
  // One palette serves the whole strip, so ground, text and button change together: index 100 for
  // the ground, 500 for the message and the button.
  const shades = isConnected ? COLOR.SUCCESS : COLOR.ERROR;
  return StyleSheet.create({
    strip: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      padding: SIZE[1],
      backgroundColor: shades[100],
    },
    message: { width: '75%', flexShrink: 1, color: shades[500] },
    button: { padding: SIZE[1], borderRadius: BORDER_RADIUS[0.5], backgroundColor: shades[500] },
    label: { color: COLOR.NEUTRALS.WHITE },
  });
}
