import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export interface IZVSupportContainerProps {
  /** Without `callImage` there is no call button. */
  support?: { image?: string; title?: string; label?: string; chatImage?: string; callImage?: string };
  onChatClick?: () => void;
  onCallClick?: () => void;
}

/** A row with the ways to reach support. */
export function ZVSupport({ support = {}, onChatClick, onCallClick }: IZVSupportContainerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  const way = (name: string, icon?: string, onClick?: () => void) => (
    <CustomPressable accessibilityLabel={name} hitSlop={6} style={styles.button} onPress={() => onClick?.()}>
      <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
    </CustomPressable>
  );
  return (
    <View style={styles.row}>
      <OptimizedImage source={{ uri: support.image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
      <View style={styles.texts}>
        <Typography variant="body-base-regular" color={TEXT.BRAND_TEXT}>
          {support.title}
        </Typography>
        <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
          {support.label}
        </Typography>
      </View>
      {!!support.callImage && way('Call support', support.callImage, onCallClick)}
      {way('Chat with support', support.chatImage, onChatClick)}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', width: '100%', gap: SIZE[1.5], padding: SIZE[2] },
    image: { width: SIZE[5], height: SIZE[5] },
    texts: { flex: 1 },
    button: { alignSelf: 'flex-end' },
    icon: { width: SIZE[4], height: SIZE[4] },
  });
