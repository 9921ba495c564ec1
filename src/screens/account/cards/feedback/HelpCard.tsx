import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { SupportKind } from '@/shared/account/useContactSupportClick';

import { WideButton } from '../WideButton';

export interface IHelpCardProps {
  title?: string;
  buttonText?: string;
  actions?: { onContactSupportClick?: (kind: SupportKind) => void };
}

export function HelpCard({
  title = 'Want Help with the Order?',
  buttonText = 'Chat with us',
  actions,
}: IHelpCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, SUCCESS } = useTheme().DLS.COLOR;
  return (
    <View style={styles.card}>
      {!!title && (
        <Typography variant="heading-sm-bold" color={NEUTRALS.WHITE}>
          {title}
        </Typography>
      )}
      {!!buttonText && (
        <WideButton
          label={buttonText}
          color={SUCCESS[500]}
          outline={NEUTRALS.WHITE}
          onPress={() => actions?.onContactSupportClick?.('WHATSAPP')}
        />
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { gap: SIZE[2], padding: SIZE[2], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.PRIMARY[500] },
  });
