import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Star from '@/lumo/src/components/common/Star';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { cardStyles } from './cardStyles';

interface IReview {
  productName?: string;
  msg?: string;
  comments?: string;
  customerName?: string;
  verifiedIcon?: string;
  rating?: number | string;
  imageUrl?: string;
}

export function ReviewCardV2({ state = {} }: { state?: IReview }) {
  const styles = useThemedStyleSheet(cardStyles);
  if (Object.keys(state).length === 0) return null;
  const { productName, msg, comments, customerName, verifiedIcon, rating, imageUrl } = state;
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: imageUrl }} viewWidth="FULL" style={styles.photo} />
      <View style={styles.pill}>
        <Typography variant="x-small">{productName}</Typography>
      </View>
      <Typography variant="body-base-bold">{msg}</Typography>
      <Typography variant="body-base-regular" numberOfLines={5}>
        {comments}
      </Typography>
      <View style={styles.row}>
        <View style={[styles.row, styles.rest]}>
          <Typography variant="tag-regular">{customerName}</Typography>
          <OptimizedImage source={{ uri: verifiedIcon }} viewWidth="SMALL" alt="Verified" style={styles.mark} />
        </View>
        <Star width={15} height={15} />
        <Typography variant="tag-regular">{rating}</Typography>
      </View>
    </View>
  );
}
