import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import OptimizedImage from '../../common/OptimizedImage';
import RenderHtml from '../../common/RenderHtml';
import Typography, { type ITypographyProps } from '../../common/Typography';
import { generateStyles } from './ImageAndTextList.styles';

export interface IImageAndTextListItemProps {
  /** May hold simple markup. */
  label?: string;
  image?: string;
  variant?: ITypographyProps['variant'];
  stylesConfig?: { card?: { bgColor?: string }; text?: { color?: string } };
}

export function ImageAndTextListItem({
  label,
  image,
  variant = 'tag-regular',
  stylesConfig,
}: IImageAndTextListItemProps) {
  const styles = useThemedStyleSheet(generateStyles, { card: stylesConfig?.card, text: stylesConfig?.text });
  return (
    <View style={styles.card}>
      <View style={styles.imageContainer}>
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={{ width: '100%', height: '100%' }} />
      </View>
      <Typography variant={variant} style={styles.text}>
        <RenderHtml>{label}</RenderHtml>
      </Typography>
    </View>
  );
}
