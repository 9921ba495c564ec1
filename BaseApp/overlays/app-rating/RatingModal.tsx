/*
 * Frames the content it is given as a centred card over a dimmed screen, with a close button above
 * it. It has no state of its own: visible is fixed, so the modal goes away when the parent stops
 * rendering it. The close button and the back button of the device both end in the same callback.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import AppModal from '@/lumo/src/components/common/AppModal';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

interface Props {
  /**
   * Address of a picture for the close button. CloseIcon is the fallback, in the same size, so the
   * button doesn't depend on this being given.
   */
  crossIcon?: string;
  /**
   * Has to lead to this being unmounted, as nothing here hides the modal.
   */
  onModalClose: () => void;
  children: ReactNode;
}

/** The card of both steps under its close button. A tap beside it does nothing. */
export function RatingModal({ crossIcon, onModalClose, children }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <AppModal
      visible
      position="free"
      backdropColor={convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.5)}
      onBackButtonPress={onModalClose}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
        <CustomPressable accessibilityLabel="Close" hitSlop={4} onPress={() => onModalClose()}>
          <OptimizedImage
            source={{ uri: crossIcon }}
            viewWidth="SMALL"
            fallback={<CloseIcon size={SIZE[5]} />}
            style={styles.cross}
          />
        </CustomPressable>
        <View style={styles.card}>{children}</View>
      </ScrollView>
    </AppModal>
  );
}

/**
 * With flexGrow a short card is centred in the full height, while one taller than the screen makes
 * the column grow and scroll. The card takes the whole width up to 420.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    column: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1.5],
      padding: SIZE[2],
      paddingBottom: SIZE[12],
    },
    cross: { width: SIZE[5], height: SIZE[5], borderRadius: BORDER_RADIUS[3] },
    card: {
      width: '100%',
      maxWidth: 420,
      gap: SIZE[2],
      padding: SIZE[2.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
  });
