import { StyleSheet } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { textOf } from '@/lumo/src/utils/serverData';

export interface ICategoryCardProps {
  category?: string;
  /** A picture that names the category, too. */
  image?: string;
  actions?: { onCategoryCardClick?: (category: string) => void };
}

export function CategoryCard({ image, actions, ...card }: ICategoryCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const category = textOf(card.category);
  return (
    <CustomPressable
      accessibilityLabel={category || 'Shop'}
      activeOpacity={0.8}
      style={styles.tile}
      onPress={() => actions?.onCategoryCardClick?.(category)}
    >
      <OptimizedImage
        source={{ uri: textOf(image) }}
        viewWidth="THIRD"
        style={styles.picture}
        testID={`${category}Card`}
        accessibilityLabel={`${category}Card`}
      />
    </CustomPressable>
  );
}

CategoryCard.actions = ['onCategoryCardClick'];

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    tile: {
      width: SIZE[13],
      height: SIZE[17],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
      boxShadow: `0 1px 4px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1)}`,
    },
    picture: { width: '100%', height: '100%', borderRadius: BORDER_RADIUS[2] },
  });
