/*
 * Draws one pack as a radio row, with its name, tag image, quantity and offer on one side and its
 * prices and discount on the other. It holds no choice of its own: isChosen settles the look, and
 * a press goes up through onChoose. The amounts come from packPrices, which picks the price to
 * show and drops a list price that would only repeat it.
 */
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { packPrices } from './packPrices';
import type { IPack } from './shape';

// The same in all brands.
const DIVIDER = '#f5f5f5';
/**
 * Goes to the radio button and to its border as well, so that a chosen row has both in one colour.
 */
const CHECKED = '#4A90DA';
const UNCHECKED = 'rgba(37, 64, 120, 0.3)';

interface IPackRowProps {
  pack: IPack;
  isChosen: boolean;
  onChoose: () => void;
}

export function PackRow({ pack, isChosen, onChoose }: IPackRowProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The defaults are a space because a space is truthy: a missing quantity still gets its line,
  // while an empty string leaves the line out.
  const { name, taggdImage, quantity = ' ', offerText = ' ', discount } = pack;
  // With actualPrice 500 and discountedPrice 400 the price is 400 and the list price 500, both
  // formatted. With discountedPrice 0 or missing, the price is 500 and there is no list price.
  const { price, listPrice } = packPrices(pack);
  // Such a pack leaves just a dividing line, with nothing to press. The return stands below the
  // style hook because hooks must run in the same order at each render.
  if (!name) return <View style={styles.divider} />;
  return (
    <CustomPressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      activeOpacity={0.9}
      style={[styles.row, styles.divider]}
      onPress={onChoose}
    >
      <PlainRadioButton
        isChecked={isChosen}
        checkedColor={CHECKED}
        config={{ radioButtonOuterCircle: [styles.radio, { borderColor: isChosen ? CHECKED : UNCHECKED }] }}
      />
      <View style={styles.about}>
        <Typography variant="body-base-regular" numberOfLines={2}>
          {name}
        </Typography>
        <OptimizedImage source={{ uri: taggdImage }} viewWidth="SMALL" resizeMode="contain" style={styles.tagImage} />
        {!!quantity && (
          <Typography variant="body-base-light" numberOfLines={2}>
            {quantity}
          </Typography>
        )}
        <Typography variant="tag-regular" style={styles.offer}>
          {offerText}
        </Typography>
      </View>
      <View style={styles.prices}>
        {!!price && <Typography variant="heading-sm-bold">{` ₹ ${price} /-`}</Typography>}
        <View style={styles.saving}>
          {!!listPrice && (
            <Typography variant="subheading-regular" style={styles.listPrice}>
              {listPrice}
            </Typography>
          )}
          {!!discount && (
            <Typography variant="tag-regular" style={styles.discount}>
              {discount}
            </Typography>
          )}
        </View>
      </View>
    </CustomPressable>
  );
}

/**
 * The prices take at least a quarter of the row and about gets the rest, so long names wrap
 * instead of pushing the amounts out.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    divider: { borderBottomWidth: STROKE[2], borderBottomColor: DIVIDER },
    row: { flexDirection: 'row', gap: SIZE[1.5], paddingVertical: SIZE[1.5] },
    radio: { marginTop: SIZE[0.25], opacity: 1 },
    about: { flex: 1, gap: SIZE[0.25] },
    tagImage: { width: SIZE[8], height: SIZE[2.5] },
    offer: { color: COLOR.SUCCESS[500] },
    prices: { minWidth: '25%', alignItems: 'flex-end', gap: SIZE[0.25] },
    saving: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.75] },
    listPrice: { color: COLOR.TEXT.SECONDARY_TEXT, textDecorationLine: 'line-through' },
    discount: {
      paddingHorizontal: SIZE[0.75],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[0.5],
      overflow: 'hidden',
      backgroundColor: COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
    },
  });
