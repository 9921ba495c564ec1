/*
 * Draws a row of five stars, each with its word, for choosing a rating from 1 to 5. The chosen
 * value belongs to the owner: a press reports the new number, and the stars change when it comes
 * back as `rating`. To screen readers the row is a radio group, with one choice for each star.
 */
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Star from '@/lumo/src/components/common/Star';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';

import { AVERAGE, BAD, EXCELLENT, GOOD, HORRIBLE } from './constants';

/**
 * The order is the scale: a word's place plus one is its rating, so moving a word changes what a
 * press means.
 */
const WORDS = [HORRIBLE, BAD, AVERAGE, GOOD, EXCELLENT];
const STAR_SIZE = 34;

interface IRatingItemProps {
  isSelected: boolean;
  label: string;
  /** The word of the chosen rating stands out. */
  selectedLabelColor: boolean;
}

/**
 * The star and its word are coloured by separate flags, because every star up to the rating is lit
 * while one word stands out.
 */
function RatingItem({ isSelected, label, selectedLabelColor }: IRatingItemProps) {
  const { BACKGROUND, TAG, TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={styles.item}>
      <Star
        width={STAR_SIZE}
        height={STAR_SIZE}
        color={isSelected ? TAG.HIGHLIGHTED_TAG_BACKGROUND : BACKGROUND[100]}
      />
      <Typography variant="tag-regular" color={selectedLabelColor ? TEXT.PRIMARY_TEXT : TEXT.SECONDARY_TEXT}>
        {label}
      </Typography>
    </View>
  );
}

interface IRatingsComponentProps {
  rating?: number;
  onRatingChange?: (rating: number) => void;
}

/** Five stars to choose a rating with. */
export function RatingsComponent({ rating = 0, onRatingChange }: IRatingsComponentProps) {
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {WORDS.map((label, position) => {
        // Places count from zero and ratings from one: "Good" at place 3 gives 4.
        const stars = position + 1;
        // With a rating of 3 the first three stars are lit, but "Average" alone is checked and has
        // the stronger text. The default of 0 matches no star, so nothing is lit or checked.
        return (
          <CustomPressable
            key={label}
            accessibilityRole="radio"
            accessibilityLabel={`${label}, ${stars} of 5`}
            aria-checked={stars === rating}
            onPress={() => onRatingChange?.(stars)}
          >
            <RatingItem isSelected={stars <= rating} label={label} selectedLabelColor={stars === rating} />
          </CustomPressable>
        );
      })}
    </View>
  );
}

/**
 * The least width is greater than the 34 of a star, so a short word such as "Bad" doesn't make its
 * column much narrower than the others.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  item: { alignItems: 'center', minWidth: 52 },
});
