/*
 * Shows an error card in a modal that is open from its first render and closes itself. The cross
 * and the button run the same function, which hides the modal through local state and then tells
 * the caller. Texts pass through `textOf` first; without a message its line is left out, but the
 * button keeps a label in any case.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import { G, Path, Svg } from 'react-native-svg';

import { useThemedStyleSheet } from '../../../hooks';
import { textOf } from '../../../utils/serverData';
import AppModal from '../AppModal';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { generateStyles } from './ErrorModal.styles';

export interface IErrorModalProps {
  errorText?: string;
  /** Address of a small picture on the card's top edge. */
  image?: string;
  /**
   * Falls back to "OK" when it is missing or empty.
   */
  buttonText?: string;
  /** Called once the modal has closed itself. */
  handleCloseErrorModal?: () => void;
}

/** Tells what went wrong. Place it while there is an error, and take it away in `handleCloseErrorModal`. */
export function ErrorModal({ errorText, image, buttonText, handleCloseErrorModal = noop }: IErrorModalProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Nothing sets this back to true, so a closed modal stays closed even when `errorText` changes.
  // A later error needs a newly mounted one, which is why the caller has to take the old one away.
  const [visible, setVisible] = useState(true);
  const message = textOf(errorText);
  const close = () => {
    setVisible(false);
    handleCloseErrorModal();
  };
  return (
    <AppModal visible={visible} position="center" backdropColor="rgba(0, 0, 0, 0.5)">
      <View style={styles.card}>
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
        <CustomPressable accessibilityLabel="Close" hitSlop={14} style={styles.close} onPress={close}>
          <CrossIcon />
        </CustomPressable>
        {!!message && (
          <Typography variant="body-base-regular" style={styles.message}>
            {message}
          </Typography>
        )}
        <CustomPressable activeOpacity={0.7} style={styles.button} onPress={close}>
          <Typography variant="cta-label-lg" style={styles.label}>
            {textOf(buttonText) || 'OK'}
          </Typography>
        </CustomPressable>
      </View>
    </AppModal>
  );
}

/**
 * The diagonals run from 1 to 11 in a box of 12. That leaves 1 at each side, half the stroke's
 * width, so the round caps are not cut off.
 */
const CrossIcon = () => (
  <Svg width={16} height={16} viewBox="0 0 12 12" fill="none">
    <G opacity={0.3} stroke="#030303" strokeWidth={2} strokeLinecap="round">
      <Path d="M11 1L1 10.9999" />
      <Path d="M11 11L1 1.00006" />
    </G>
  </Svg>
);
