import { StyleSheet, View } from 'react-native';

import { address, color, record, type Shaped, text } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export const consultCallout = record({ icon: address, text, backgroundColor: color, textColor: color });
export type IConsultCallout = Shaped<typeof consultCallout>;

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, { backgroundColor, textColor }: IConsultCallout) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      paddingVertical: SIZE[1],
      paddingHorizontal: SIZE[2],
      borderWidth: SIZE[0.12],
      borderTopWidth: 0,
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderBottomLeftRadius: SIZE[1],
      borderBottomRightRadius: SIZE[1],
      backgroundColor: backgroundColor || COLOR.SUCCESS[100],
    },
    alone: { borderTopWidth: SIZE[0.12], borderRadius: SIZE[1] },
    icon: { width: SIZE[3], height: SIZE[3] },
    text: { flex: 1, color: textColor || COLOR.SUCCESS[500] },
  });

/** The strip under a card about a consultation or a prescription, or alone in the card's place. */
export function ConsultCallout({ callout = {}, isAlone }: { callout?: IConsultCallout; isAlone?: boolean }) {
  const styles = useThemedStyleSheet(generateStyles, callout);
  return (
    <View testID="consult-callout" style={[styles.strip, isAlone && styles.alone]}>
      {!!callout.icon && <OptimizedImage source={{ uri: callout.icon }} viewWidth="FULL" style={styles.icon} />}
      <Typography variant="tag-regular" style={styles.text}>
        {callout.text}
      </Typography>
    </View>
  );
}
