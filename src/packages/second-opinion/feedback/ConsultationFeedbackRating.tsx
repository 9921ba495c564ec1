/*
 * Draws the head of the feedback view: an icon, a title and the row of stars. It keeps no state;
 * the chosen rating comes in as a prop and decides both the title and how many stars are filled.
 */
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import IconButton from '@/lumo/src/components/core/IconButton';
import { StarIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { FeedbackModalData } from '../shell/data/consultationFeedback';
import { generateStyles } from './ConsultationFeedback.styles';

interface IChoice {
  selectedRating: number;
  onSelectRating: (rating: number) => () => void;
}

/**
 * Filling and checking differ: with 3 chosen, stars 1 to 3 are filled, but only the third is
 * announced as checked, because the stars form one radio group.
 */
function ConsultationFeedbackRatingItem({ rating, selectedRating, onSelectRating }: IChoice & { rating: number }) {
  const { color } = useThemedStyleSheet(generateStyles).star;
  return (
    <IconButton
      accessibilityRole="radio"
      accessibilityLabel={rating === 1 ? '1 star' : `${rating} stars`}
      aria-checked={rating === selectedRating}
      onPress={onSelectRating(rating)}
    >
      <StarIcon size={36} color={color} fill={selectedRating >= rating ? color : undefined} />
    </IconButton>
  );
}

type IRatingProps = IChoice & FeedbackModalData & { otherSelected: boolean };

export function ConsultationFeedbackRating(props: IRatingProps) {
  const { ratingData, ratings, noFeedbackTitle, selectedRating, otherSelected, onSelectRating } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const entry = selectedRating ? ratingData[selectedRating] : undefined;
  // With no star chosen (0) the block still renders, under noFeedbackTitle and without an icon. A
  // chosen rating that ratingData doesn't know hides the whole block, stars included. The icon
  // also gives way while "Others" is open.
  if (selectedRating && !entry) return null;
  return (
    <View style={styles.block}>
      {!!entry?.icon && !otherSelected && (
        <OptimizedImage source={{ uri: entry.icon }} resizeMode="contain" style={styles.icon} />
      )}
      <Typography role="heading" variant="subheading-bold" style={styles.centred}>
        {entry ? entry.title : noFeedbackTitle}
      </Typography>
      <View role="radiogroup" style={styles.stars}>
        {ratings.map((rating) => (
          <ConsultationFeedbackRatingItem key={rating} {...{ rating, selectedRating, onSelectRating }} />
        ))}
      </View>
    </View>
  );
}
