import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export interface IIssueBannerProps {
  /** The question over the buttons. */
  title?: string;
  actions?: { onEmail?: () => void; onChatWithUs?: () => void };
}

/** The two ways to the support. */
export function IssueBanner({ title = '', actions }: IIssueBannerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={styles.box}>
      <Typography variant="body-base-bold">{title}</Typography>
      <View style={styles.buttons}>
        <CustomPressable style={[styles.button, styles.email]} onPress={() => actions?.onEmail?.()}>
          <Typography variant="cta-label-sm" color={TEXT.BRAND_TEXT}>
            Email
          </Typography>
        </CustomPressable>
        <CustomPressable style={[styles.button, styles.chat]} onPress={() => actions?.onChatWithUs?.()}>
          <Typography variant="cta-label-sm" color={NEUTRALS.WHITE}>
            Chat With Us
          </Typography>
        </CustomPressable>
      </View>
    </View>
  );
}
IssueBanner.actions = ['onChatWithUs', 'onEmail'];

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    box: { gap: SIZE[1.5], padding: SIZE[2], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.BACKGROUND[200] },
    buttons: { flexDirection: 'row', gap: SIZE[1.5] },
    button: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[5.5],
      borderRadius: BORDER_RADIUS[1],
    },
    email: { backgroundColor: COLOR.DIVIDERS.LIGHT },
    chat: { backgroundColor: COLOR.PRIMARY[500] },
  });
