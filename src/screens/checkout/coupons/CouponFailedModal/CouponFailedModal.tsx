import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import AppModal from '@/lumo/src/components/common/AppModal';
import CrossIcon from '@/lumo/src/components/common/CrossIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export interface ICouponFailedModalProps {
  title?: string;
  subtitle?: string;
  image?: string;
  buttonText?: string;
  /** The button is a filled one. */
  paymentFailed?: boolean;
  handleCloseFailedModal?: () => void;
}

const ALERT = imageUrl('warning');

/** Tells of a failure once: it shows from its mounting until it is closed. */
export function CouponFailedModal({
  title = 'Your payment has failed',
  subtitle = 'Please retry the payment to complete your order',
  image = ALERT,
  buttonText,
  paymentFailed = false,
  handleCloseFailedModal,
}: ICouponFailedModalProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { ERROR, NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  const [isVisible, setIsVisible] = useState(true);

  function close(): void {
    // It can still be pressed while it fades.
    if (!isVisible) return;
    setIsVisible(false);
    handleCloseFailedModal?.();
  }

  return (
    <AppModal
      visible={isVisible}
      position="center"
      backdropColor={convertHexToRGBA(NEUTRALS.BLACK, 0.5)}
      onBackButtonPress={close}
    >
      <View style={styles.box}>
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
        <CustomPressable accessibilityLabel="Close" style={styles.close} onPress={close}>
          <CrossIcon />
        </CustomPressable>
        {!!title && (
          <Typography variant="heading-sm-bold" role="heading" color={ERROR[500]} style={styles.words}>
            {title}
          </Typography>
        )}
        {!!subtitle && (
          <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT} style={styles.words}>
            {subtitle}
          </Typography>
        )}
        <CustomPressable style={[styles.button, paymentFailed && styles.filled]} onPress={close}>
          <Typography variant="cta-label-lg" color={paymentFailed ? NEUTRALS.WHITE : ERROR[500]}>
            {buttonText || 'OK'}
          </Typography>
        </CustomPressable>
      </View>
    </AppModal>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    box: {
      alignSelf: 'center',
      alignItems: 'center',
      gap: SIZE[1],
      width: DIMENSION.window.width * 0.8,
      padding: SIZE[2],
      paddingTop: SIZE[5.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    image: { position: 'absolute', top: -SIZE[3.5], width: SIZE[7], height: SIZE[7] },
    close: { position: 'absolute', top: 0, right: 0, padding: SIZE[1.75] },
    words: { textAlign: 'center' },
    button: {
      alignSelf: 'stretch',
      alignItems: 'center',
      marginTop: SIZE[1],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
    },
    filled: { backgroundColor: COLOR.PRIMARY[500] },
  });
