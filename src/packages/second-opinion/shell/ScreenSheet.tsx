/*
 * Lays a dimmed backdrop over the whole screen and puts its children on a surface, at the bottom
 * or in the middle. The close button is separate: the sheet neither adds one nor closes on a press
 * beside it, so each screen places its own and decides what closing does.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import IconButton from '@/lumo/src/components/core/IconButton';
import { CloseIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

interface IScreenSheetProps {
  /** A card in the middle, in place of a sheet at the bottom. */
  isCard?: boolean;
  children?: ReactNode;
}

/** For a screen that is a transparent modal: it dims the screen below. */
export function ScreenSheet({ isCard = false, children }: IScreenSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.backdrop, isCard && styles.centred]}>
      <View role="dialog" aria-modal style={isCard ? styles.card : styles.sheet}>
        {children}
      </View>
    </View>
  );
}

export function CloseButton({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  const styles = useThemedStyleSheet(generateStyles);
  // The caller's function gets no press event, so one with optional parameters can be passed as it
  // is.
  return (
    <IconButton accessibilityLabel="Close" style={style} onPress={() => onPress()}>
      <View style={styles.closeCircle}>
        <CloseIcon size={18} color={styles.closeIcon.color} />
      </View>
    </IconButton>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) => {
  // Shared by sheet and card. Content is clipped at the rounded corners, and the surface takes at
  // most 80% of the height, so longer content has to scroll by itself.
  const surface = { overflow: 'hidden', maxHeight: '80%', backgroundColor: COLOR.BACKGROUND[200] } as const;
  return StyleSheet.create({
    backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
    centred: { alignItems: 'center', justifyContent: 'center' },
    sheet: { ...surface, borderTopLeftRadius: BORDER_RADIUS[2], borderTopRightRadius: BORDER_RADIUS[2] },
    card: { ...surface, width: '80%', borderRadius: BORDER_RADIUS[2] },
    closeCircle: { padding: SIZE[0.75], borderRadius: SIZE[2], backgroundColor: COLOR.BACKGROUND[100] },
    closeIcon: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
};
