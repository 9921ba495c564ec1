import { type StyleProp, type TextStyle, View } from 'react-native';

import { formatPrice } from '@/utils/prices';

import { useThemedStyleSheet } from '../../../hooks';
import { type TypographyVariant, useTheme } from '../../../theme';
import { textOf } from '../../../utils/serverData';
import Tag from '../Tag';
import Typography from '../Typography';
import { type IPrices, pricesOf } from './pricesOf';
import { generateStyles } from './PricingSummaryV2.styles';

export type { IPrices } from './pricesOf';

export interface IPricingSummaryV2Props extends IPrices {
  /** Label of the discount tag. */
  discountText?: string;
  /** Stands in place of the price of what is free. */
  placeholder?: string;
  showMRPDisclaimer?: boolean;
  pricingVariantConfig?: { discountPriceVariant?: TypographyVariant; actualPriceVariant?: TypographyVariant };
  config?: { discountTextBgColor?: string; discountTextColor?: string };
}

interface IAmountProps {
  amount: number;
  variant?: TypographyVariant;
  style: StyleProp<TextStyle>;
  testID: string;
}

const Amount = ({ amount, testID, ...look }: IAmountProps) => (
  <Typography {...look}>
    <Typography {...look} testID="currencyIcon">
      ₹
    </Typography>
    <Typography {...look} testID={testID}>
      {formatPrice(amount)}
    </Typography>
  </Typography>
);

/** The prices on a product's card, as small as the card wants them. */
export function PricingSummaryV2({
  discountText,
  isFree = false,
  placeholder = 'FREE',
  showMRPDisclaimer = false,
  pricingVariantConfig,
  config,
  ...prices
}: IPricingSummaryV2Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { TAG, TEXT } = useTheme().DLS.COLOR;
  const { price, before } = pricesOf({ ...prices, isFree });
  const variant = pricingVariantConfig?.discountPriceVariant;
  return (
    <View>
      <View style={styles.prices}>
        {isFree && (
          <Typography variant={variant} style={styles.price}>
            {textOf(placeholder)}
          </Typography>
        )}
        {price !== undefined && <Amount amount={price} variant={variant} style={styles.price} testID="discountPrice" />}
        {before !== undefined && (
          <Amount
            amount={before}
            variant={pricingVariantConfig?.actualPriceVariant}
            style={styles.before}
            testID="actualPrice"
          />
        )}
        <Tag
          label={discountText}
          backgroundColor={config?.discountTextBgColor || TAG.HIGHLIGHTED_TAG_BACKGROUND}
          textColor={config?.discountTextColor || TEXT.PRIMARY_TEXT}
        />
      </View>
      {showMRPDisclaimer && (
        <Typography variant="x-small" style={styles.disclaimer}>
          MRP Inclusive of all Taxes
        </Typography>
      )}
    </View>
  );
}
