import { StyleSheet } from 'react-native';

import RightChevron from '@/lumo/src/components/base/RightChevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export function Button({ label = 'View all reviews', onClick }: { label?: string; onClick: () => void }) {
  const { PRIMARY } = useTheme().DLS.COLOR;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable testID="loadMoreButton" accessibilityLabel={label} style={styles.button} onPress={() => onClick()}>
      <Typography variant="cta-label-sm" color={PRIMARY[500]}>
        {label}
      </Typography>
      <RightChevron size={18} color={PRIMARY[500]} />
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    button: {
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.5],
      minHeight: SIZE[5.5],
      paddingHorizontal: SIZE[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
  });
