/*
 * Draws one saved card as a radio option, with its picture, name, brand, shortened number and
 * balance. It keeps no state: the parent says whether the card is selected or disabled, and hears
 * of a press. Missing details fall back to others or to nothing, so a card without brand settings
 * still gets a full row.
 */
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { SavedCard } from '@/stores/checkout/useSavedCardsStore';

import { DEFAULT_CARD_IMAGE } from './cardsState';

interface ISavedCardRowProps {
  card: SavedCard;
  /**
   * Without an image the default one is shown. Without a name the card's own `card_brand` stands
   * before the number.
   */
  brand?: { image?: string; name?: string };
  isSelected: boolean;
  /**
   * Dims the row and blocks its press, but leaves the radio mark to `isSelected`.
   */
  isDisabled: boolean;
  onPress: () => void;
}

export function SavedCardRow({ card, brand, isSelected, isDisabled, onPress }: ISavedCardRowProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { SUCCESS, TEXT } = useTheme().DLS.COLOR;
  const { currency } = useLocalisationContext();
  // An empty nickname gives way to the name on the card, as a missing one does. Of the number the
  // last ten characters remain: "4111-XXXXXXXX-1111" becomes "XXXXX-1111".
  return (
    <CustomPressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={isDisabled}
      style={[styles.row, isDisabled && styles.dimmed]}
      onPress={onPress}
    >
      <OptimizedImage
        source={{ uri: brand?.image ?? DEFAULT_CARD_IMAGE }}
        viewWidth="SMALL"
        resizeMode="contain"
        style={styles.brand}
      />
      <View style={styles.texts}>
        <Typography variant="body-base-bold" numberOfLines={1}>
          {card.nickname || card.name_on_card}
        </Typography>
        <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
          {`${brand?.name ?? card.card_brand ?? ''} ${card.card_number?.slice(-10) ?? ''}`}
        </Typography>
        {!!card.card_balance && (
          <Typography variant="tag-regular" color={SUCCESS[500]}>
            {`${currency}${card.card_balance}`}
          </Typography>
        )}
      </View>
      <PlainRadioButton isChecked={isSelected} />
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.5],
    },
    dimmed: { opacity: 0.5 },
    brand: { width: SIZE[5], height: SIZE[3.5] },
    texts: { flex: 1 },
  });
