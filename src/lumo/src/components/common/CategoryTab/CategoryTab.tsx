/*
 * Draws a label in a rounded tab whose colours follow from the category and from whether it is
 * selected. The component hands both to `generateCategoryTabStyles`, which picks the shades.
 */
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import Typography from '../Typography';

export interface ICategoryTabProps {
  /**
   * Also part of the `testID`, as in "hair Tab" for the default.
   */
  category?: string;
  isSelected?: boolean;
  label?: string;
}

/** Names a category, in its colours. */
export function CategoryTab({ category = 'hair', isSelected = false, label = '' }: ICategoryTabProps) {
  const styles = useThemedStyleSheet(generateCategoryTabStyles, { category, isSelected });
  return (
    <View style={styles.tab}>
      <Typography variant="body-base-regular" numberOfLines={1} style={styles.label} testID={`${category} Tab`}>
        {`${label} `}
      </Typography>
    </View>
  );
}

export function generateCategoryTabStyles(
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { category, isSelected }: { category: string; isSelected: boolean },
) {
  const shades = COLOR.CATEGORY(category);
  // Selected means white text on shade 400, otherwise shade 400 on shade 100. The border takes the
  // ground's colour, so it is not seen but still adds to the tab's size, the same in both states.
  const ground = isSelected ? shades[400] : shades[100];
  return StyleSheet.create({
    tab: {
      alignItems: 'center',
      margin: SIZE[0.5],
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[1],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: ground,
      backgroundColor: ground,
    },
    label: { color: isSelected ? COLOR.NEUTRALS.WHITE : shades[400] },
  });
}
