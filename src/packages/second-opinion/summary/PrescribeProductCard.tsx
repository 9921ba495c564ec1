import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { formatPrice } from '@/utils/prices';

import type { IPrescribedProduct } from '../shell/data/consultationSummaries';
import { generateStyles } from './summary.styles';

export function PrescribeProductCard({ image, name, instructions, price }: IPrescribedProduct) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View accessible style={styles.product}>
      {!!image && <OptimizedImage source={{ uri: image }} resizeMode="contain" style={styles.productPicture} />}
      <Typography variant="tag-bold">{name}</Typography>
      {!!instructions && (
        <Typography variant="x-small" style={styles.secondary}>
          {instructions}
        </Typography>
      )}
      {price !== undefined && (
        <Typography variant="body-base-bold" style={styles.price}>
          {`₹${formatPrice(price)}`}
        </Typography>
      )}
    </View>
  );
}
