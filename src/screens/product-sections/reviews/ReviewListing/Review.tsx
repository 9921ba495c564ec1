/*
 * Shows one review from top to bottom: stars, title, message, photos, author and reply. The review
 * and its photos first pass through getFormattedReviews, which ties them together by the review's
 * position, so that Images can hand its preview both the photos and a map with matching keys.
 * Photos, author and reply are left out where there are none.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import StarRatingsRounded from '@/lumo/src/components/common/StarRatingsRounded';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IPreviewIcons } from '@/shared/product/PhotoPreview';
import type { ReviewRecord } from '@/stores/reviews';

import ReviewAndQnaAuthor from '../ReviewAndQnaAuthor';
import { getFormattedReviews } from './getFormattedReviews';
import { Images } from './Images';

interface IReviewProps {
  review: ReviewRecord;
  position?: number;
  iconConfig?: IPreviewIcons;
  photoIndexFromEnd?: number;
  style?: ViewStyle;
}

/** What a buyer wrote. Given more height than it needs, the author and the reply stand at its foot. */
export function Review({ review, position = 0, iconConfig, photoIndexFromEnd = 2, style }: IReviewProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Five stars stand in for a rating that is undefined; a rating of 0 is kept as it is.
  const { rating = 5, title, body, author, dateCreated, adminReply, images } = review;
  // At position 2 the photos get the reviewId '2' and the map holds the review under '2'. Without
  // photos reviewImages is undefined, and the row below is skipped.
  const { reviewImages, reviewMap } = getFormattedReviews(review, images, position);
  return (
    <View style={[styles.review, style]}>
      <StarRatingsRounded ratings={rating} starSize={20} />
      <View style={styles.content}>
        <Typography accessible testID="productReviewTitle" variant="body-base-bold">
          {title}
        </Typography>
        <Typography accessible testID="productReviewMessage" variant="body-base-light">
          <RenderHtml isFromCustomer>{body}</RenderHtml>
        </Typography>
        {!!reviewImages?.length && (
          <Images
            images={reviewImages}
            loadedReviewsMap={reviewMap}
            iconConfig={iconConfig}
            photoIndexFromEnd={photoIndexFromEnd}
          />
        )}
      </View>
      {!!author && <ReviewAndQnaAuthor state={{ authorName: author, isVerified: true, text: dateCreated }} />}
      {!!adminReply && (
        <View style={styles.reply}>
          <Typography variant="subheading-regular" style={styles.replyText}>
            {adminReply}
          </Typography>
        </View>
      )}
    </View>
  );
}

/**
 * The growing content takes up any spare height, which is what pushes author and reply down.
 */
const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    review: { gap: SIZE[1] },
    content: { flexGrow: 1, gap: SIZE[1] },
    reply: {
      marginLeft: SIZE[1],
      paddingLeft: SIZE[1.5],
      borderLeftWidth: STROKE[3],
      borderLeftColor: COLOR.DIVIDERS.LIGHT,
    },
    replyText: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
