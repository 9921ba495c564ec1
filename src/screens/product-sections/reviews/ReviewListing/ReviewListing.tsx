/*
 * Lists the reviews it is given, followed by a button for more of them and one for writing a
 * review. It keeps no list of its own: the reviews arrive in dynamicState, and a press goes out to
 * loadMore or to the page's handler. More rows appear when a longer list comes in as props.
 */
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IProductPageActions, IProductPageContext } from '@/shared/product/productPage';
import type { ReviewRecord } from '@/stores/reviews';

import { type ILoadMoreActions, loadMore } from '../../loadMore';
import { Button } from './Button';
import { Review } from './Review';
import type { reviewListing } from './shape';

export interface IReviewListingProps {
  /**
   * Reviews and button text are taken out of the shaped data because they come in by other props,
   * configurableReviews and loadMoreButtonText.
   */
  data?: Omit<Shaped<typeof reviewListing>, 'reviews' | 'loadMoreButtonText'>;
  loadMoreButtonText?: string;
  /**
   * Without a reviewGallery the photoIndexFromEnd handed to a review is undefined, and Review
   * falls back to its own default of 2.
   */
  dynamicState?: Pick<IProductPageContext, 'loadMoreReviews' | 'commonIconConfig' | 'reviewGallery'> & {
    configurableReviews?: readonly ReviewRecord[];
    sectionName?: string;
  };
  actions?: ILoadMoreActions & Partial<Pick<IProductPageActions, 'handleWriteReviewClick'>>;
}

/** What buyers wrote about a product, as far as its page has unfolded the list. */
export function ReviewListing({
  data = {},
  loadMoreButtonText = 'Load More',
  dynamicState = {},
  actions,
}: IReviewListingProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The buttons differ when their flag is missing: the one for more reviews shows, provided
  // reviewCount is above 0, while the one for writing stays away.
  const { actionParams, reviewCount = 0, writeReview, showAllReviewCta = true, showWriteReviewCta } = data;
  // The fields of loadMoreReviews are spread last into the request for more, so they win over a
  // sectionName or actionParams set here. If it is undefined, the spread adds nothing.
  const { configurableReviews = [], sectionName = 'REVIEW_LISTING', loadMoreReviews } = dynamicState;
  return (
    <View style={styles.listing}>
      {configurableReviews.map((review, position) => (
        <Review
          key={`REVIEW-${position}`}
          review={review}
          position={position}
          iconConfig={dynamicState.commonIconConfig}
          photoIndexFromEnd={dynamicState.reviewGallery?.photoIndexFromEnd}
          style={styles.review}
        />
      ))}
      {reviewCount > 0 && showAllReviewCta && (
        <Button
          label={loadMoreButtonText}
          onClick={() => loadMore({ sectionName, actionParams, ...loadMoreReviews }, actions)}
        />
      )}
      {showWriteReviewCta && (
        <CustomPressable style={styles.write} onPress={() => actions?.handleWriteReviewClick?.(writeReview?.cta)}>
          <Typography variant="cta-label-sm" style={styles.writeLabel}>
            {writeReview?.label}
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
}

ReviewListing.actions = ['onComponentInView', 'onViewAllClick', 'onLoadMoreClick'];
ReviewListing.context = [
  'configurableReviews',
  'index',
  'sectionName',
  'loadMoreReviews',
  'commonIconConfig',
  'reviewGallery',
];

/**
 * A minimum height, not a fixed one, lets the write button grow with its label.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    listing: { paddingHorizontal: SIZE[2], paddingBottom: SIZE[2] },
    review: { paddingVertical: SIZE[2], borderBottomWidth: STROKE[2], borderBottomColor: COLOR.DIVIDERS.LIGHT },
    write: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[5.5],
      marginTop: SIZE[1.5],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.PRIMARY[500],
    },
    writeLabel: { color: COLOR.PRIMARY[500] },
  });
