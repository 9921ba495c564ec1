/*
 * Draws a grid card with an image and one or two texts, side by side or stacked. There is no
 * button: a press anywhere on it builds a click with `clickOnGridCard` and runs it through
 * `useHabitAction`. A refusal opens the dialog, which is rendered beside the pressable and not
 * inside it.
 */
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { clickOnGridCard } from './habitActionClick';
import type { HabitCardItem } from './shape';
import { type IActionCardSetting, useHabitAction } from './useHabitAction';

export interface IHairLossCardProp extends IActionCardSetting {
  /**
   * `isVertical` is set once for the whole grid; `HairLossCardGrid` copies it into each card.
   */
  cardData: HabitCardItem & { isVertical?: boolean };
}

/** A card of the grid. It is pressed as a whole. */
export function HairLossCard({ cardData: card, ...setting }: IHairLossCardProp) {
  const styles = useThemedStyleSheet(generateStyles, { cardBgColor: card.cardBgColor, isVertical: card.isVertical });
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  // No success callback is passed, so unlike a row's card this one looks the same after its action
  // has succeeded.
  const { run, errorDialog } = useHabitAction(setting);
  return (
    <>
      <CustomPressable style={styles.card} onPress={() => run(clickOnGridCard(card, setting.mainCategory))}>
        <OptimizedImage source={{ uri: card.image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
        <View style={styles.texts}>
          <Typography variant="subheading-regular" color={card.textColor ?? TEXT.BRAND_TEXT} style={styles.text}>
            {card.text}
          </Typography>
          {card.subText && (
            <Typography variant="body-base-regular" color={card.subTextColor ?? NEUTRALS.BLACK} style={styles.text}>
              {card.subText}
            </Typography>
          )}
        </View>
      </CustomPressable>
      {errorDialog}
    </>
  );
}

HairLossCard.actions = ['onHabitActionClicked'];

/**
 * Since `card` centres its children, the stacked `texts` need `stretch` to get the full width in
 * which to centre their lines. Side by side, `flex: 1` gives them what the image leaves.
 */
const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme,
  { cardBgColor, isVertical }: { cardBgColor?: string; isVertical?: boolean },
) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      flexDirection: isVertical ? 'column' : 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: cardBgColor ?? COLOR.BACKGROUND[100],
    },
    image: { width: SIZE[6], height: SIZE[6] },
    texts: isVertical ? { alignSelf: 'stretch' } : { flex: 1 },
    text: { textAlign: isVertical ? 'center' : 'left' },
  });
