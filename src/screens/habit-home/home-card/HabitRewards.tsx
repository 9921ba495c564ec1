/*
 * Shows each reward as a title above a tinted box with icon, value and description. The chips
 * stand in a row that wraps, and without rewards nothing is drawn, not even the row's padding.
 */
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { distinctKeys } from '@/utils/distinctKeys';

import type { rewardChip } from './shape';

export interface IHabitRewardsListProps {
  rewardsData?: readonly Shaped<typeof rewardChip>[];
}

/** What the customer has earned so far, in a row of chips. */
export function HabitRewards({ rewardsData = [] }: IHabitRewardsListProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  // Tells a missing colour from an empty one. Undefined triggers the default and gives the brand
  // text colour; an empty string does not, but is falsy and so gives white.
  const colorOf = (given: string = TEXT.BRAND_TEXT) => given || NEUTRALS.WHITE;
  if (rewardsData.length === 0) return null;
  // The keys are matched to the chips by index, so `rewardsData` must not be sorted or filtered
  // between here and the `map`.
  const keys = distinctKeys(rewardsData);
  return (
    <View style={styles.row}>
      {rewardsData.map((chip, place) => (
        <View key={keys[place]} style={styles.chip}>
          <Typography variant="tag-regular" color={colorOf(chip.titleColor)}>
            {chip.title}
          </Typography>
          <View style={styles.box}>
            <OptimizedImage source={{ uri: chip.iconUrl }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
            <Typography variant="body-base-bold" color={colorOf(chip.valueColor)}>
              {chip.value}
            </Typography>
            <Typography variant="body-base-regular" color={colorOf(chip.descriptionColor)}>
              {chip.description}
            </Typography>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * `flex-end` lines the boxes up at the bottom of a row even when one title takes more lines than
 * its neighbour. At 0.3 opacity the white box lets the card's own background show through.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: SIZE[1], paddingHorizontal: SIZE[2] },
    chip: { gap: SIZE[0.5] },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.5],
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.WHITE, 0.3),
    },
    icon: { width: SIZE[2.5], height: SIZE[2.5] },
  });
