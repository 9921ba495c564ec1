import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles } from './SearchProductCard.styles';

export function ProductImage({ image = '', outOfStock = false }: { image?: string; outOfStock?: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.imageBox, outOfStock && styles.soldOut]}>
      <OptimizedImage accessible testID="productImage" source={{ uri: image }} viewWidth="HALF" style={styles.image} />
    </View>
  );
}
