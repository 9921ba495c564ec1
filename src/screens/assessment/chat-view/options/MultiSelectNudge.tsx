import { StyleSheet, View } from 'react-native';

import InfoIcon from '@/lumo/src/components/common/InfoIcon';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export function MultiSelectNudge({ nudgeText = 'You can choose more than one option', category = '' }) {
  const color = useTheme().DLS.COLOR.CATEGORY(category)[500];
  const styles = useThemedStyleSheet(getStyles, { category });
  return (
    <View style={styles.pill}>
      <View>
        <InfoIcon fillColor={color} />
      </View>
      <Typography variant="body-base-bold" color={color} style={styles.text}>
        {nudgeText}
      </Typography>
    </View>
  );
}

const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme, { category }: { category: string }) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.5],
      width: '100%',
      marginTop: SIZE[1],
      padding: SIZE[0.75],
      borderWidth: STROKE[2],
      borderColor: COLOR.CATEGORY(category)[300],
      borderRadius: BORDER_RADIUS[3],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    text: { flexShrink: 1 },
  });
