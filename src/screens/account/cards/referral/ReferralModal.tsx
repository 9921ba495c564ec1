/*
 * Asks the customer to invite friends, in a card centred over a darkened screen. The caller
 * supplies the texts and the code, while the component itself keeps whether it is visible. The
 * cross changes that state; the invite button calls the caller's action and leaves the card open.
 * Without a code, both the code's box and its label go.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { address } from '@/core/shape';
import AppModal from '@/lumo/src/components/common/AppModal';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { WideButton } from '../WideButton';

/** An empty text hides its line. */
export interface IReferralModalProps {
  /**
   * Goes through address first. When that gives null or undefined, the picture named close-red
   * takes its place.
   */
  closeIcon?: string;
  title?: string;
  /**
   * The default holds a line break, so it shows "Refer friends & earn money" above "You get 100,
   * they get 100".
   */
  referText?: string;
  /** The label of the code, which goes with it. */
  referSubtext?: string;
  /**
   * Shown as given and selectable, so the customer can copy it. The capitals style belongs to the
   * label above it and leaves the code's own letters alone.
   */
  referCode?: string;
  /**
   * An empty or missing text gives "Invite Now", so unlike the other texts it can't remove its
   * element.
   */
  buttonText?: string;
  /**
   * No close follows this call: a caller that wants the card gone after the tap has to unmount it.
   */
  actions?: { onInviteNow?: () => void };
}

/** Open from the start, until its cross is tapped. */
export function ReferralModal({
  closeIcon,
  title = 'Thank you for the feedback',
  referText = 'Refer friends & earn money\nYou get 100, they get 100',
  referSubtext = 'Your Referral Code',
  referCode,
  buttonText,
  actions,
}: IReferralModalProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, SUCCESS } = useTheme().DLS.COLOR;
  // Lasts as long as the component is mounted. The caller isn't told of the close, and new props
  // don't open the card again; a fresh mount does.
  const [visible, setVisible] = useState(true);
  return (
    <AppModal visible={visible} position="free" backdropColor="rgba(0, 0, 0, 0.5)">
      <View style={styles.screen}>
        <View style={styles.card}>
          <CustomPressable
            accessibilityLabel="Close"
            hitSlop={10}
            style={styles.close}
            onPress={() => setVisible(false)}
          >
            {/* The only way out, so it always has a picture. */}
            <OptimizedImage
              source={{ uri: address(closeIcon) ?? imageUrl('close-red') }}
              viewWidth="SMALL"
              style={styles.closeIcon}
            />
          </CustomPressable>
          {!!title && (
            <Typography role="heading" variant="heading-sm-bold" style={styles.title}>
              {title}
            </Typography>
          )}
          {!!referText && (
            <Typography variant="subheading-light" style={styles.text}>
              {referText}
            </Typography>
          )}
          {!!referCode && !!referSubtext && (
            <Typography variant="heading-sm-bold" style={[styles.title, styles.capitals]}>
              {referSubtext}
            </Typography>
          )}
          {!!referCode && (
            <View style={styles.code}>
              <Typography selectable variant="subheading-bold" color={SUCCESS[500]}>
                {referCode}
              </Typography>
            </View>
          )}
          <WideButton
            label={buttonText || 'Invite Now'}
            color={PRIMARY[500]}
            onPress={() => actions?.onInviteNow?.()}
          />
        </View>
      </View>
    </AppModal>
  );
}

/**
 * The screen style fills the modal and centres the card itself. The capitals change the display
 * and not the text: "Your Referral Code" appears as "YOUR REFERRAL CODE".
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    card: {
      alignItems: 'center',
      gap: SIZE[2],
      width: '95%',
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    close: { alignSelf: 'flex-end' },
    closeIcon: { width: SIZE[3], height: SIZE[3] },
    title: { textAlign: 'center', color: COLOR.NEUTRALS.BLACK },
    capitals: { textTransform: 'uppercase' },
    text: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    code: {
      paddingHorizontal: SIZE[3],
      paddingVertical: SIZE[1],
      borderWidth: STROKE[2],
      borderStyle: 'dashed',
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.SUCCESS[500],
      backgroundColor: COLOR.SUCCESS[100],
    },
  });
