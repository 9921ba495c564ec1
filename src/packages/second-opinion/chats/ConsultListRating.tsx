import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Star from '@/lumo/src/components/common/Star';
import Typography from '@/lumo/src/components/common/Typography';
import IconButton from '@/lumo/src/components/core/IconButton';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { SOCta } from '../shell/soCta';
import { generateStyles } from './Consultations.styles';

interface IConsultListRatingProps {
  rating?: number;
  rated?: boolean;
  feedback?: { ctaAction?: SOCta };
  /** Returns the press handler of a star. */
  onSelectRating: (rating: number) => () => void;
  openFeedback: () => void;
}

const STARS = [1, 2, 3, 4, 5];

/** Five stars under a past consultation. Once they are given, it asks for more in words. */
export function ConsultListRating({
  rating = 0,
  rated,
  feedback,
  onSelectRating,
  openFeedback,
}: IConsultListRatingProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const isRated = rated || rating > 0;
  return (
    <View style={styles.rating}>
      {isRated && feedback?.ctaAction ? (
        <CustomPressable style={styles.feedback} onPress={openFeedback}>
          <Typography variant="tag-bold" style={styles.ctaText}>
            {feedback.ctaAction.label || 'Tell us more'}
          </Typography>
        </CustomPressable>
      ) : (
        <Typography variant="tag-regular" style={styles.ratingText}>
          {isRated ? 'Your rating' : 'Rate this session'}
        </Typography>
      )}
      <View role="radiogroup" style={styles.stars}>
        {STARS.map((stars) => (
          <IconButton
            key={stars}
            accessibilityRole="radio"
            accessibilityLabel={`Rate ${stars} of ${STARS.length}`}
            aria-checked={stars === rating}
            style={styles.star}
            onPress={onSelectRating(stars)}
          >
            <Star width={24} height={24} color={stars <= rating ? undefined : styles.divider.backgroundColor} />
          </IconButton>
        ))}
      </View>
    </View>
  );
}
