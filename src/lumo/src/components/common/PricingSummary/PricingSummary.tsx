import { noop } from 'es-toolkit';
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { formatPrice } from '@/utils/prices';

import { useThemedStyleSheet } from '../../../hooks';
import { useLocalisationContext } from '../../../localisation';
import { type TypographyVariant, useTheme } from '../../../theme';
import { isDiscountAvailable } from '../../../utils';
import { textOf } from '../../../utils/serverData';
import ConditionComponent from '../ConditionComponent';
import Tag from '../Tag';
import Typography from '../Typography';
import { generateStyles } from './PricingSummary.styles';

export interface IPricingSummaryConfig {
  discountTextBgColor?: string;
  discountTextColor?: string;
  size?: 'MEDIUM' | 'LARGE';
}

export interface IPaymentSummarySheetProps {
  billingSummary: object;
  isOpen: boolean;
  onModalClose: () => void;
}

/** Prices are in rupees. */
export interface IPricingSummaryProps {
  /** The list price. */
  actualPrice?: number;
  discountedPrice?: number | null;
  /** Unless it is 0, it is shown in place of the discounted price. */
  displayDiscountedPrice?: number | null;
  /** Label of the discount tag. */
  discountText?: string;
  isFree?: boolean;
  /** Shown in place of the price of what is free. */
  placeholder?: string;
  config?: IPricingSummaryConfig;
  /** Text styles that take the place of those of the size. */
  pricingVariantConfig?: { discountPriceVariant?: TypographyVariant; actualPriceVariant?: TypographyVariant };
  /** Whether the prices may take a second line. */
  shouldWrap?: boolean;
  /** An order that costs nothing explains its price in a sheet, which is open while `openBS` is set. */
  isTotalAmountZero?: boolean;
  billingSummary?: object | null;
  openBS?: boolean;
  toggleBS?: () => void;
  PaymentSummarySheet?: ComponentType<IPaymentSummarySheetProps>;
}

const VARIANTS = {
  MEDIUM: { sign: 'tag-bold', price: 'heading-sm-bold', listPrice: 'tag-regular' },
  LARGE: { sign: 'subheading-bold', price: 'heading-lg-bold', listPrice: 'subheading-regular' },
} as const;

const priceText = (price: unknown) => (typeof price === 'number' ? formatPrice(price) : textOf(price));

export function PricingSummary({
  actualPrice,
  discountedPrice,
  displayDiscountedPrice,
  discountText,
  isFree = false,
  placeholder = 'FREE',
  config,
  pricingVariantConfig,
  shouldWrap = true,
  isTotalAmountZero = false,
  billingSummary,
  openBS = false,
  toggleBS = noop,
  PaymentSummarySheet,
}: IPricingSummaryProps) {
  const size = config?.size === 'LARGE' ? 'LARGE' : 'MEDIUM';
  const styles = useThemedStyleSheet(generateStyles, { shouldWrap });
  const { SUCCESS } = useTheme().DLS.COLOR;
  const { PRODUCT_MRP_DISCLAIMER_TEXT } = useLocalisationContext();

  const listPrice = actualPrice ?? 0;
  const sellingPrice = displayDiscountedPrice || discountedPrice;
  const isDiscounted = isDiscountAvailable(sellingPrice, listPrice);
  const variants = VARIANTS[size];
  const priceVariant = pricingVariantConfig?.discountPriceVariant;

  return (
    <View>
      <View style={styles.prices}>
        {isFree ? (
          <Typography variant={priceVariant} style={styles.price}>
            {textOf(placeholder)}
          </Typography>
        ) : (
          <View style={styles.signAndPrice}>
            <Typography variant={priceVariant ?? variants.sign} style={styles.price} testID="currencyIcon">
              ₹
            </Typography>
            <Typography variant={priceVariant ?? variants.price} style={styles.price} testID="discountPrice">
              {priceText(isDiscounted ? sellingPrice : listPrice)}
            </Typography>
          </View>
        )}
        {(isDiscounted || isFree) && (
          <Typography
            variant={pricingVariantConfig?.actualPriceVariant ?? variants.listPrice}
            style={styles.listPrice}
            testID="actualPrice"
          >
            {priceText(listPrice)}
          </Typography>
        )}
        <ConditionComponent value={discountText} style={styles.discount}>
          <Tag
            label={discountText}
            backgroundColor={config?.discountTextBgColor || SUCCESS[100]}
            textColor={config?.discountTextColor || SUCCESS[500]}
          />
        </ConditionComponent>
      </View>
      {size === 'LARGE' && (
        <Typography variant="x-small" color="grey">
          {textOf(PRODUCT_MRP_DISCLAIMER_TEXT)}
        </Typography>
      )}
      {PaymentSummarySheet && openBS && isTotalAmountZero && billingSummary && (
        <PaymentSummarySheet billingSummary={billingSummary} isOpen={openBS} onModalClose={toggleBS} />
      )}
    </View>
  );
}
