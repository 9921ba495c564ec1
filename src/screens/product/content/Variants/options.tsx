/*
 * Draws one option as a card, a framed picture or a pill, depending on the data it has. The three
 * forms share asChoice, which makes them radio buttons that report the same four values when
 * pressed. None of them keeps the selection: they draw isSelected as given and leave the outcome
 * of a press to the handler.
 */
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { ChevronRight } from './ChevronRight';
import type { IOptions } from './shape';
import { generateStyles, variantStyles } from './Variants.styles';

/** `labelPosition` counts from 1. */
export type HandleVariantClick = (optionType: string, weight: number, label: string, labelPosition: number) => void;

interface IOptionProps {
  /**
   * The option's own fields, joined by its group's type and its position, which the handler needs
   * and the option does not hold.
   */
  state: IOptions & { optionType: string; labelPosition: number };
  actions?: { handleVariantClick?: HandleVariantClick };
  /**
   * Matters to the picture form alone; cards and pills ignore it.
   */
  largerIcons?: boolean;
}

/** What makes any form of an option one of a group, of which one is chosen. */
const asChoice = ({ state: { optionType, weight, label, labelPosition, isSelected }, actions }: IOptionProps) =>
  ({
    accessibilityRole: 'radio',
    'aria-checked': isSelected,
    // Without a handler a press does nothing. The weight goes along because the handler finds the
    // product by it.
    onPress: () => actions?.handleVariantClick?.(optionType, weight, label, labelPosition),
  }) as const;

/** An option takes the richest form for which it has the means. */
export function RenderVariants(props: IOptionProps) {
  const { description, newImage, image } = props.state;
  // The card needs both fields. An option with a description but no newImage falls through to the
  // picture if it has an image, and otherwise to the pill, where the description is not shown.
  if (description && newImage) return <ImageDescriptionVariant {...props} />;
  return image ? <ImageVariant {...props} /> : <PillVariant {...props} />;
}

/**
 * The card form, which cannot be pressed while selected. The other two forms stay pressable then
 * and rely on the handler to ignore the press. The chevron marks a card that leads to another
 * product, so the selected one has none.
 */
export function ImageDescriptionVariant(props: IOptionProps) {
  const { label, description, newImage, isSelected } = props.state;
  const styles = useThemedStyleSheet(generateStyles, { isSelected });
  const { NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  return (
    <CustomPressable {...asChoice(props)} disabled={isSelected} style={styles.card}>
      <OptimizedImage source={{ uri: newImage }} viewWidth="SMALL" style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.labelRow}>
          <Typography
            variant="tag-bold"
            color={isSelected ? NEUTRALS.WHITE : PRIMARY[500]}
            numberOfLines={2}
            style={styles.label}
          >
            {label}
          </Typography>
          {!isSelected && <ChevronRight size="14" color={PRIMARY[500]} />}
        </View>
        <Typography variant="tag-regular" color={isSelected ? NEUTRALS.WHITE : TEXT.SECONDARY_TEXT} numberOfLines={2}>
          {description}
        </Typography>
      </View>
    </CustomPressable>
  );
}

/**
 * Here the frame alone is the radio button, and the label is drawn outside it. That is why the
 * frame needs its own accessibilityLabel: without it, the button would hold a picture and no name.
 */
export function ImageVariant(props: IOptionProps) {
  // Large pictures fill their frame and may be cropped, while small ones are shown whole inside
  // some padding.
  const { state, largerIcons: isLarge } = props;
  const { label, image, isSelected } = state;
  // The selection colours the frame's border here; the label's weight and colour are set further
  // down.
  const styles = useThemedStyleSheet(variantStyles, { isSelected });
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={[styles.pictureOption, isLarge && styles.largePictureOption]}>
      <CustomPressable
        {...asChoice(props)}
        accessibilityLabel={label}
        style={[styles.frame, isLarge && styles.largeFrame]}
      >
        <OptimizedImage
          testID="stageImages"
          source={{ uri: image }}
          viewWidth="SMALL"
          resizeMode={isLarge ? 'cover' : 'contain'}
          style={isLarge ? styles.largePicture : styles.picture}
        />
      </CustomPressable>
      <Typography
        testID="stageImageTexts"
        variant={isSelected ? 'tag-bold' : 'tag-regular'}
        color={isSelected ? TEXT.BRAND_TEXT : TEXT.SECONDARY_TEXT}
        style={[styles.pictureLabel, isLarge && styles.largePictureLabel]}
      >
        {label}
      </Typography>
    </View>
  );
}

/**
 * The plainest form, for an option without a usable picture. Its label lies inside the button and
 * so names it, and hitSlop widens the touch area past the small outline.
 */
export function PillVariant(props: IOptionProps) {
  const { label, isSelected } = props.state;
  const styles = useThemedStyleSheet(variantStyles, { isSelected });
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  return (
    <CustomPressable {...asChoice(props)} testID="variant" hitSlop={6} style={styles.pill}>
      <Typography testID="variantText" variant="tag-regular" color={isSelected ? NEUTRALS.WHITE : PRIMARY[500]}>
        {label}
      </Typography>
    </CustomPressable>
  );
}
