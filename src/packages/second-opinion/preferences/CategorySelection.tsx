/*
 * Renders the category step: a heading, a scrolling list of options and a button to go on. The
 * choice lives with the caller, which passes in the selected value and receives presses through
 * onCategorySelect. Heading and button lie outside the scroll view, so they stay in place however
 * long the list is.
 */
import { ScrollView, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { ICategoryOption } from '../shell/data/categoryLanguage';
import { generateStyles } from './CategoryAndLanguageSelection.styles';

interface ICategoryItemProps {
  label?: string;
  icon?: string;
  isSelected: boolean;
  onOptionSelect: () => void;
}

/**
 * The whole row is the radio control; the round button inside gets no press handler and only
 * mirrors isSelected. It takes the emptyMark style just while unselected and falls back on its own
 * look once checked.
 */
function CategoryItem({ label, icon, isSelected, onOptionSelect }: ICategoryItemProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      style={[styles.category, isSelected && styles.selectedCategory]}
      onPress={onOptionSelect}
    >
      {!!icon && <OptimizedImage source={{ uri: icon }} resizeMode="contain" style={styles.categoryIcon} />}
      <Typography variant="subheading-regular" style={styles.categoryLabel}>
        {label}
      </Typography>
      <PlainRadioButton
        isChecked={isSelected}
        config={isSelected ? undefined : { radioButtonOuterCircle: styles.emptyMark }}
      />
    </CustomPressable>
  );
}

interface ICategorySelectionProps {
  heading?: string;
  ctaText?: string;
  /**
   * Each value has to be unique: it is the React key and also decides the selection, so two
   * options sharing one would both appear chosen.
   */
  optionList: readonly ICategoryOption[];
  /**
   * The value of the chosen option, not its label. An empty string means no choice yet and keeps
   * the button disabled.
   */
  selectedCategory: string;
  /**
   * Gets the whole option, where the language step passes on only the value.
   */
  onCategorySelect: (option: ICategoryOption) => () => void;
  handleCtaPress: () => void;
}

export function CategorySelection(props: ICategorySelectionProps) {
  const { heading, ctaText, optionList, selectedCategory, onCategorySelect, handleCtaPress } = props;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      <Typography role="heading" variant="subheading-bold" style={styles.headings}>
        {heading}
      </Typography>
      <ScrollView role="radiogroup" contentContainerStyle={styles.categories}>
        {optionList.map((option) => (
          <CategoryItem
            key={option.value}
            label={option.label}
            icon={option.icon}
            isSelected={option.value === selectedCategory}
            onOptionSelect={onCategorySelect(option)}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Button fullWidth label={ctaText} disabled={!selectedCategory} onPress={handleCtaPress} />
      </View>
    </>
  );
}
