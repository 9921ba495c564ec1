/*
 * Draws one ingredient as a coloured card, with a picture badge over its top right corner and a
 * button at its foot. The card keeps no state: a press hands the ingredient to onCtaClick, and
 * Ingredients opens its sheet with it. The category picks the shades, both in the styles and for
 * the button's label.
 */
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { getIngredientStyles } from './Ingredients.styles';
import type { IIngredient } from './shape';

interface IIngredientCardProps {
  category?: string;
  details?: IIngredient;
  /**
   * Gets the same object that came in as details, so the sheet can read fields that the card does
   * not draw, such as largeDescription.
   */
  onCtaClick?: (details: IIngredient) => void;
}

export function IngredientCard({ category = 'hair', details = {}, onCtaClick }: IIngredientCardProps) {
  const styles = useThemedStyleSheet(getIngredientStyles, { category });
  const { COLOR } = useTheme().DLS;
  // The defaults stand in for undefined only. Without an iconUrl the badge is still drawn, with no
  // address for its picture.
  const { title = '', description = '', ctaText = 'Learn more', iconUrl } = details;
  return (
    <View style={styles.box}>
      <View style={styles.badge}>
        <OptimizedImage source={{ uri: iconUrl }} viewWidth="SMALL" resizeMode="contain" style={styles.badgeIcon} />
      </View>
      <View style={styles.card}>
        <View style={styles.ring} />
        <View style={styles.texts}>
          <Typography variant="heading-sm-regular" color={COLOR.NEUTRALS.WHITE} numberOfLines={2}>
            {title}
          </Typography>
          <Typography variant="tag-regular" color={COLOR.NEUTRALS.WHITE}>
            {description}
          </Typography>
        </View>
        <CustomPressable
          accessibilityLabel={`${ctaText}: ${title}`}
          hitSlop={6}
          style={styles.button}
          onPress={() => onCtaClick?.(details)}
        >
          <Typography variant="cta-label-sm" color={COLOR.CATEGORY(category)[400]}>
            {ctaText}
          </Typography>
        </CustomPressable>
      </View>
    </View>
  );
}
