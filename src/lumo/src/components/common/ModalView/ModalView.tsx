/*
 * Lays its children on a card inside AppModal. It keeps no state of its own: modalVisible decides
 * whether the card shows, and the back button or a press on the backdrop only asks the owner to
 * set it to false.
 */
import { noop } from 'es-toolkit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { type ITheme, useTheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';
import AppModal from '../AppModal';

export interface IModalViewProps {
  modalVisible?: boolean;
  /** Without it only the content can close the modal. */
  setModalVisible?: (visible: boolean) => void;
  /** Behind a "SUCCESS_MODAL" the screen is nearly black. */
  fromScreen?: string;
  children?: ReactNode;
}

/** A card in the middle of the dimmed screen. */
export function ModalView({
  modalVisible = false,
  setModalVisible = noop,
  fromScreen = '',
  children,
}: IModalViewProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  // The modal stays up until the owner passes a new modalVisible. With the default noop both ways
  // of closing do nothing.
  const close = () => setModalVisible(false);
  return (
    <AppModal
      visible={modalVisible}
      animationType="none"
      position="center"
      backdropColor={convertHexToRGBA(BLACK, fromScreen === 'SUCCESS_MODAL' ? 0.9 : 0.5)}
      onBackButtonPress={close}
      onBackdropPress={close}
    >
      <View style={styles.card}>{children}</View>
    </AppModal>
  );
}

/**
 * Taking SIZE[4] off the window's width leaves half of that free on either side of the centred
 * card.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    card: {
      width: DIMENSION.window.width - SIZE[4],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
      boxShadow: `0 2px 4px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.25)}`,
    },
  });
