import { StyleSheet, View } from 'react-native';

import DividerSection from '@/lumo/src/components/common/DividerSection';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import StarRatingsRounded from '@/lumo/src/components/common/StarRatingsRounded';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { getFormattedDate } from '@/lumo/src/utils';
import type { ReviewRecord } from '@/stores/reviews';

/** The review under its photo. */
export function PhotoReview({ review }: { review: ReviewRecord }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { author, rating, title, dateCreated, body, originalProduct } = review;
  return (
    <>
      <View style={styles.review}>
        <Typography variant="subheading-bold">{author}</Typography>
        <StarRatingsRounded ratings={rating} starSize={20} />
        <View style={styles.titleRow}>
          <Typography variant="tag-bold" style={styles.title}>
            {title}
          </Typography>
          <Typography variant="tag-regular">{getFormattedDate(dateCreated)}</Typography>
        </View>
        <Typography variant="tag-regular">
          <RenderHtml isFromCustomer>{body}</RenderHtml>
        </Typography>
      </View>
      {originalProduct && (
        <>
          <DividerSection />
          <View style={styles.product}>
            <OptimizedImage source={{ uri: originalProduct.imageUrl }} viewWidth="FULL" style={styles.productImage} />
            <Typography variant="tag-regular" style={styles.productName}>
              {originalProduct.name}
            </Typography>
          </View>
        </>
      )}
    </>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    review: { gap: SIZE[1] },
    titleRow: { flexDirection: 'row', justifyContent: 'space-between', gap: SIZE[1] },
    title: { maxWidth: '70%' },
    product: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    productImage: { width: SIZE[6], height: SIZE[6], borderRadius: BORDER_RADIUS[1] },
    productName: { flex: 1 },
  });
