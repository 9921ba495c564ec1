import { noop } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import AppModal from '@/lumo/src/components/common/AppModal';
import Button from '@/lumo/src/components/common/Button';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IAreYouSureModalProps {
  title?: string;
  subtitle?: string;
  isVisible?: boolean;
  /** Either button calls it, before its own action. */
  toggleVisible?: () => void;
  actions?: { onYesClick?: () => void; onNoClick?: () => void };
}

/** A question about a payment, which only its two buttons answer. */
export function AreYouSureModal({
  title = 'Cancel Payment !',
  subtitle = 'Are you sure you want to cancel your payment?',
  isVisible = false,
  toggleVisible = noop,
  actions,
}: IAreYouSureModalProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const answer = (action?: () => void) => {
    toggleVisible();
    action?.();
  };
  return (
    <AppModal visible={isVisible} position="center" backdropColor="rgba(0, 0, 0, 0.5)">
      <View style={styles.card}>
        {!!title && (
          <Typography variant="heading-sm-bold" role="heading" style={styles.title}>
            {title}
          </Typography>
        )}
        {!!subtitle && (
          <Typography variant="body-base-regular" style={styles.subtitle}>
            {subtitle}
          </Typography>
        )}
        <View style={styles.buttons}>
          <View style={styles.half}>
            <Button fullWidth variant="secondary" onPress={() => answer(actions?.onYesClick)}>
              YES
            </Button>
          </View>
          <View style={styles.half}>
            <Button fullWidth onPress={() => answer(actions?.onNoClick)}>
              NO
            </Button>
          </View>
        </View>
      </View>
    </AppModal>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    card: {
      width: DIMENSION.window.width * 0.92,
      gap: SIZE[1],
      padding: SIZE[2.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    title: { textAlign: 'center', color: COLOR.ERROR[500] },
    subtitle: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    buttons: { flexDirection: 'row', gap: SIZE[1.5], marginTop: SIZE[1.5] },
    half: { flex: 1 },
  });
