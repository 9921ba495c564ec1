/*
 * Renders the language step: headings, a grid of languages to choose one from, and a button to go
 * on. Like the category step it keeps no state; the selected value comes from the caller, and a
 * press reports the value of the language back.
 */
import { ScrollView, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { ILanguage } from '../shell/data/categoryLanguage';
import { generateStyles } from './CategoryAndLanguageSelection.styles';

type ILanguageItemProps = ILanguage & { isSelected: boolean; onOptionSelect: () => void };

/**
 * A language without a title shows its value instead: { value: 'Hindi' } reads "Hindi". The
 * default applies to undefined only, so an empty title would stay empty.
 */
function LanguageItem({ value, title = value, isSelected, onOptionSelect }: ILanguageItemProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The outer cell sets the width and the spacing, while the bordered tile inside grows to fill
  // it. Tiles in one row therefore get the same height, even if one title wraps.
  return (
    <View style={styles.cell}>
      <CustomPressable
        accessibilityRole="radio"
        aria-checked={isSelected}
        style={[styles.language, isSelected && styles.selectedLanguage]}
        onPress={onOptionSelect}
      >
        <Typography variant="subheading-bold" style={[styles.centred, isSelected && styles.selectedTitle]}>
          {title}
        </Typography>
      </CustomPressable>
    </View>
  );
}

interface ILanguageSelectionProps {
  heading?: string;
  subHeading?: string;
  ctaText?: string;
  /**
   * Passed separately from the configured texts: the caller spreads the section first and then
   * sets this list, which replaces any options within it.
   */
  options: readonly ILanguage[];
  /**
   * Compared with each option's value. While it is empty no tile is marked and the button stays
   * disabled.
   */
  selectedLanguage: string;
  /**
   * Called during render for each tile with its value; only the function it returns runs on a
   * press.
   */
  onLanguageSelect: (value: string) => () => void;
  handleCtaPress: () => void;
}

export function LanguageSelection(props: ILanguageSelectionProps) {
  const { heading, subHeading, ctaText, options, selectedLanguage, onLanguageSelect, handleCtaPress } = props;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      <View style={styles.headings}>
        <Typography role="heading" variant="heading-sm-bold" style={styles.centred}>
          {heading}
        </Typography>
        <Typography variant="subheading-regular" style={styles.centred}>
          {subHeading}
        </Typography>
      </View>
      <ScrollView role="radiogroup" contentContainerStyle={styles.languages}>
        {options.map((option) => (
          <LanguageItem
            key={option.value}
            {...option}
            isSelected={option.value === selectedLanguage}
            onOptionSelect={onLanguageSelect(option.value)}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Button fullWidth label={ctaText} disabled={!selectedLanguage} onPress={handleCtaPress} />
      </View>
    </>
  );
}
