/*
 * Shows the reasons a person can tick for the star they have given, as a set of chips that act as
 * checkboxes. It holds no state of its own: the rating, the ticked reasons and the "Others" flag
 * come in as props, and each press goes back out through the callbacks. The chips come from the
 * ratingData entry of the chosen rating, so another star swaps the whole set.
 */
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { FeedbackModalData } from '../shell/data/consultationFeedback';
import { generateStyles } from './ConsultationFeedback.styles';

interface IListItemProps {
  suggestion: string;
  isChosen: boolean;
  onPress: () => void;
}

function ConsultationFeedbackListItem({ suggestion, isChosen, onPress }: IListItemProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      style={[styles.chip, isChosen && styles.chosenChip]}
      onPress={onPress}
    >
      <Typography variant="tag-regular" style={isChosen ? styles.chosenChipText : styles.chipText}>
        {suggestion}
      </Typography>
    </CustomPressable>
  );
}

interface IListProps extends Pick<FeedbackModalData, 'ratingData'> {
  selectedRating: number;
  selectedOptions: readonly string[];
  /**
   * Kept apart from selectedOptions, since "Others" is a fixed chip after the entry's own
   * suggestions and not one of them.
   */
  otherSelected: boolean;
  /**
   * Takes the reason first and returns the press handler, so that each chip is bound to its own
   * text.
   */
  onSelectOption: (reason: string) => () => void;
  onOtherSelect: () => void;
}

/** The reasons that go with the chosen rating. */
export function ConsultationFeedbackList(props: IListProps) {
  const { ratingData, selectedRating, selectedOptions, otherSelected, onSelectOption, onOtherSelect } = props;
  const styles = useThemedStyleSheet(generateStyles);
  // A rating of 0 means that no star is chosen yet. That case and a rating without an entry both
  // give undefined, and the list then renders nothing.
  const entry = selectedRating ? ratingData[selectedRating] : undefined;
  if (!entry) return null;
  return (
    <View style={styles.banded}>
      <Typography variant="body-base-bold" style={styles.centred}>
        {entry.suggestionTitle}
      </Typography>
      <View style={styles.chips}>
        {entry.suggestions.map((suggestion) => (
          <ConsultationFeedbackListItem
            key={suggestion}
            suggestion={suggestion}
            isChosen={selectedOptions.includes(suggestion)}
            onPress={onSelectOption(suggestion)}
          />
        ))}
        <ConsultationFeedbackListItem suggestion="Others" isChosen={otherSelected} onPress={onOtherSelect} />
      </View>
    </View>
  );
}
