/*
 * Lays out the prices of an offer as a group of radio cards, with one button below that acts on
 * the selected card. Nothing is stored here: the selection, the animated value and both handlers
 * come from the caller, and a press travels back up as an index. Pictures and animations come from
 * the dynamic config, and a card does without them until it is there.
 */
import { Animated, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { AnimationPlayer } from '@/platform/animation';

import type { IPriceOption } from '../../shell/data/booking';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { generateStyles } from './StartConsultation.styles';

interface IPriceOptionProps {
  option: IPriceOption;
  isSelected: boolean;
  /**
   * Shared by the cards of the group, so their markers rise together.
   */
  popularAnim: Animated.Value;
  onPress: () => void;
}

/**
 * The marker is drawn before the card and so lies behind it, showing only the part that has risen
 * above the edge.
 */
function PriceOption({ option, isSelected, popularAnim, onPress }: IPriceOptionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const assets = useDynamicConfigStore(getConfig)?.assets;
  // May be false, undefined or an empty string. The `!!` below matters because React Native can't
  // render a bare string outside a text element.
  const marker = option.showAnimation && assets?.images?.popular;
  // Mounted only while the card is selected, so the animation plays once on each selection, and
  // again after a change of mind.
  const celebration = option.showAnimation && isSelected && assets?.animations?.popular;
  return (
    <View style={styles.column}>
      {!!marker && (
        <Animated.View style={[styles.marker, { transform: [{ translateY: popularAnim }] }]}>
          <OptimizedImage source={{ uri: marker }} viewWidth="FULL" alt="Popular" style={styles.markerImage} />
        </Animated.View>
      )}
      <CustomPressable
        accessibilityRole="radio"
        aria-checked={isSelected}
        // The marker would show through.
        activeOpacity={1}
        style={[styles.option, isSelected && styles.selectedOption]}
        onPress={onPress}
      >
        {!!celebration && (
          <View style={styles.celebration}>
            <AnimationPlayer
              autoPlay
              loop={false}
              resizeMode="cover"
              source={{ uri: celebration }}
              style={styles.celebrationFile}
            />
          </View>
        )}
        <Typography variant="subheading-bold" style={styles.centred}>
          {option.title}
        </Typography>
        <Typography variant="tag-regular" style={[styles.secondary, styles.centred]}>
          {option.subtitle}
        </Typography>
      </CustomPressable>
    </View>
  );
}

interface IPriceOptionsProps {
  header?: string;
  priceOptions: readonly IPriceOption[];
  selectedOption: number | null;
  popularAnim: Animated.Value;
  helpText?: string;
  helpIcon?: string;
  /**
   * Called with the index while rendering; the function it returns is the press handler.
   */
  onSelectOption: (index: number) => () => void;
  onCtaPress: () => void;
}

export function PriceOptions(props: IPriceOptionsProps) {
  const { header, priceOptions, selectedOption, popularAnim, helpText, helpIcon, onSelectOption, onCtaPress } = props;
  const styles = useThemedStyleSheet(generateStyles);
  // The button takes its label from the selected card. With index 1 of two it is the second
  // card's; with null, or a card without an action, there is no button.
  const cta = selectedOption === null ? undefined : priceOptions[selectedOption]?.action;
  // A single marked card is enough to move the whole row down, which keeps the cards aligned.
  const hasMarker = priceOptions.some(({ showAnimation }) => showAnimation);
  return (
    <>
      <Typography variant="body-base-bold">{header}</Typography>
      <View role="radiogroup" style={[styles.options, hasMarker && styles.roomForMarker]}>
        {priceOptions.map((option, index) => (
          <PriceOption
            key={`${option.title}/${option.subtitle}`}
            option={option}
            isSelected={index === selectedOption}
            popularAnim={popularAnim}
            onPress={onSelectOption(index)}
          />
        ))}
      </View>
      {cta && <Button fullWidth label={cta.label} onPress={onCtaPress} />}
      {!!helpText && (
        <View style={styles.help}>
          {!!helpIcon && <OptimizedImage source={{ uri: helpIcon }} resizeMode="contain" style={styles.helpIcon} />}
          <Typography variant="x-small" style={styles.helpText}>
            {helpText}
          </Typography>
        </View>
      )}
    </>
  );
}
