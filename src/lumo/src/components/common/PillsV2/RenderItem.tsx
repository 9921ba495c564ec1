import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import OptimizedImage from '../OptimizedImage';
import RenderHtml from '../RenderHtml';
import Typography from '../Typography';
import { getStyles } from './Pills.styles';

export interface IITEM {
  id?: number | string;
  /** May hold simple markup. */
  title?: string;
  icon?: string;
}

interface Props {
  item: IITEM & { isSelected: boolean };
  pillStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

export function RenderItem({ item, pillStyles, textStyles }: Props) {
  const styles = useThemedStyleSheet(getStyles);
  const { NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  if (!item.title) return null;

  // Last, so that a caller's colours never hide which pill is selected.
  const fill = { backgroundColor: item.isSelected ? PRIMARY[500] : 'transparent' };
  const color = item.isSelected ? NEUTRALS.WHITE : TEXT.BRAND_TEXT;
  return (
    <View style={[styles.pillContainer, pillStyles, fill]}>
      <OptimizedImage source={{ uri: item.icon }} viewWidth="HALF" tintColor={color} style={styles.icon} />
      <Typography variant="body-base-regular" style={[textStyles, { color }]}>
        <RenderHtml>{item.title}</RenderHtml>
      </Typography>
    </View>
  );
}
