import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { replaceBr } from '@/lumo/src/utils';

import { softShadow } from '../../cardLooks';
import type { usageStep } from './shape';

type Props = Shaped<typeof usageStep> & { category?: string };

export function HowItsUsedItem({ id = '', text = '', image, category = 'hair' }: Props) {
  const styles = useThemedStyleSheet(generateStyles, { category });
  return (
    <View style={styles.step}>
      {/* First in the tree, so that it is read before its text. */}
      <View style={styles.badge}>
        <Typography variant="body-base-regular" style={styles.number}>{`Step ${id}`}</Typography>
      </View>
      <View style={styles.card}>
        <Typography variant="body-base-light" style={styles.text}>
          {replaceBr(text)}
        </Typography>
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.picture} />
      </View>
    </View>
  );
}

function generateStyles(theme: ITheme, { category }: { category: string }) {
  const { BORDER_RADIUS, COLOR, SIZE } = theme.DLS;
  return StyleSheet.create({
    step: { margin: SIZE[1], marginTop: SIZE[2] },
    card: {
      ...softShadow(theme),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: SIZE[1],
      paddingLeft: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    text: { width: '75%', marginVertical: SIZE[2], color: COLOR.TEXT.SECONDARY_TEXT },
    picture: { width: SIZE[8], height: SIZE[8], borderRadius: SIZE[4] },
    badge: {
      position: 'absolute',
      zIndex: 1,
      top: -SIZE[2],
      left: SIZE[2],
      paddingVertical: SIZE[1],
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.CATEGORY(category)[400],
    },
    number: { color: COLOR.NEUTRALS.WHITE },
  });
}
