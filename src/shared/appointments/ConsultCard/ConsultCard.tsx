import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { ConsultCallout, type IConsultCallout } from '@/shared/appointments/ConsultCallout';

interface IConsultCardProps {
  /** May hold markup. */
  title: string;
  buttonLabel: string;
  onPress: () => void;
  /** Without it there is no strip. */
  callout?: IConsultCallout;
  /** Lines under the title. */
  children?: ReactNode;
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      padding: SIZE[2],
      borderWidth: SIZE[0.12],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: SIZE[1],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    aboveStrip: { borderBottomWidth: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
    texts: { flex: 1, gap: SIZE[1] },
    button: { padding: SIZE[1], borderWidth: SIZE[0.12], borderColor: COLOR.PRIMARY[500], borderRadius: SIZE[1] },
    buttonLabel: { color: COLOR.PRIMARY[500] },
  });

/** The frame of the cart's cards about a doctor: a text, a button beside it, and a strip below. */
export function ConsultCard({ title, buttonLabel, onPress, callout, children }: IConsultCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View>
      <View style={[styles.card, callout && styles.aboveStrip]}>
        <View style={styles.texts}>
          <Typography variant="body-base-regular" numberOfLines={2}>
            <RenderHtml>{title}</RenderHtml>
          </Typography>
          {children}
        </View>
        <CustomPressable hitSlop={6} style={styles.button} onPress={() => onPress()}>
          <Typography variant="cta-label-sm" style={styles.buttonLabel}>
            {buttonLabel}
          </Typography>
        </CustomPressable>
      </View>
      {callout && <ConsultCallout callout={callout} />}
    </View>
  );
}
