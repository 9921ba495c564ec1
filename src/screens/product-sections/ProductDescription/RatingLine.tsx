/*
 * Shows stars, review count and units sold in one line, leaving out a part that has no value.
 * Stars and reviews share one pressable, while the units sold stand outside it and don't react to
 * a press.
 */
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import StarRatingsRounded from '@/lumo/src/components/common/StarRatingsRounded';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';
import type { IBaseProduct } from '@/utils/product';

import { isRated } from '../isRated';

interface IRatingLineProps {
  rating: IBaseProduct['rating'];
  unitsSold?: string;
  onPress?: () => void;
}

/**
 * The divider needs both reviews and units sold; stars followed directly by units sold have none
 * between them.
 */
export function RatingLine({ rating, unitsSold, onPress }: IRatingLineProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRODUCT_REVIEWED_TEXT, PRODUCT_UNITS_TEXT, PRODUCT_SOLD_TEXT } = useLocalisationContext();
  const hasStars = isRated(rating?.rating);
  const reviews = rating?.compactCount;
  // The count is a string, and "0" is truthy, so it needs a test of its own. A value like "10k+"
  // passes.
  const hasSold = !!unitsSold && unitsSold !== '0';
  // A handler isn't enough: with neither stars nor reviews the pressable would be empty, so it
  // stays disabled. The underline of the reviews follows the same condition.
  const isLink = !!onPress && (hasStars || !!reviews);
  return (
    <View style={styles.line}>
      <CustomPressable disabled={!isLink} style={styles.rating} onPress={isLink ? onPress : undefined}>
        {hasStars && <StarRatingsRounded ratings={rating?.rating} />}
        {!!reviews && (
          <Typography testID="reviews" variant="body-base-regular" style={[styles.text, isLink && styles.link]}>
            {`${reviews}${PRODUCT_REVIEWED_TEXT}`}
          </Typography>
        )}
        {!!reviews && hasSold && (
          <Typography variant="body-base-regular" style={styles.divider}>
            {' | '}
          </Typography>
        )}
      </CustomPressable>
      {hasSold && (
        <Typography testID="unitsSold" variant="body-base-regular" numberOfLines={1} style={[styles.text, styles.sold]}>
          {`${unitsSold}${PRODUCT_UNITS_TEXT}${PRODUCT_SOLD_TEXT}`}
        </Typography>
      )}
    </View>
  );
}

/**
 * The units sold take what is left of the row and are cut to one line when too long.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'center' },
    rating: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingTop: 15, paddingBottom: 5 },
    text: { color: COLOR.NEUTRALS.BLACK },
    link: { textDecorationLine: 'underline' },
    divider: { color: COLOR.DIVIDERS.LIGHT },
    sold: { flex: 1, marginTop: SIZE[1], marginLeft: SIZE[0.5] },
  });
