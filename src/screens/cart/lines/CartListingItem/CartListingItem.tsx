import { memo, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import InfoIcon from '@/lumo/src/components/common/InfoIcon';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PricingSummary from '@/lumo/src/components/common/PricingSummary';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { CartItemHandler } from '@/shared/cart/CartItemHandler';
import { type IPrescriptionRequiredProps, PrescriptionRequired } from '@/shared/checkout/PrescriptionRequired';
import type { CartProduct } from '@/stores/cart';

import type { ILineProgress } from '../lineProgress';
import type { ILineActions, IQuantityStep } from '../types';
import { generateStyles } from './CartListingItem.styles';

export interface ICartListingProps extends ILineProgress {
  product?: CartProduct;
  quantity?: number;
  isRx?: boolean;
  /** A gift. */
  isFree?: boolean;
  prescriptionBottomSheetData?: Omit<IPrescriptionRequiredProps, 'visible' | 'handleBottomSheetToggle' | 'actions'>;
  /** Address of a picture for the button that explains a prescription. */
  infoIcon?: string;
  actions?: ILineActions & IPrescriptionRequiredProps['actions'];
}

const PRICE_VARIANTS = { discountPriceVariant: 'body-base-bold', actualPriceVariant: 'tag-regular' } as const;

function PrescriptionNote({ prescriptionBottomSheetData, infoIcon, actions }: ICartListingProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const { CART_PRESCRIPTION_PRODUCT_TEXT } = useLocalisationContext();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.prescription}>
      <Typography variant="body-base-bold" style={styles.note}>
        {CART_PRESCRIPTION_PRODUCT_TEXT}
      </Typography>
      <CustomPressable accessibilityLabel="Why a prescription is needed" hitSlop={12} onPress={() => setIsOpen(true)}>
        {infoIcon ? (
          <OptimizedImage source={{ uri: infoIcon }} viewWidth="SMALL" style={styles.info} />
        ) : (
          <InfoIcon {...styles.info} viewBox="0 0 24 24" fillColor={PRIMARY[500]} />
        )}
      </CustomPressable>
      {isOpen && (
        <PrescriptionRequired
          {...prescriptionBottomSheetData}
          visible
          handleBottomSheetToggle={() => setIsOpen(false)}
          actions={{ onContactSupportClick: actions?.onContactSupportClick }}
        />
      )}
    </View>
  );
}

/** A line of the cart's older layout. */
export const CartListingItem = memo(function CartListingItem(props: ICartListingProps) {
  const { product, quantity, isRx = false, isFree = false, isCartUpdating, updatingItemId, actions } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  if (!product) return null;

  const { sku, title, image, pricing, isVirtual } = product;
  const step = ({ action }: Pick<IQuantityStep, 'action'>) => {
    if (!isCartUpdating) actions?.onCartUpdateProduct?.({ product, action });
  };
  const picture = <OptimizedImage source={{ uri: image }} viewWidth="THIRD" style={styles.image} />;

  return (
    <View style={styles.item}>
      <View style={styles.row}>
        {isFree ? (
          picture
        ) : (
          <CustomPressable accessibilityLabel={title} onPress={() => actions?.onProductCardClick?.(product, 'Cart')}>
            {picture}
          </CustomPressable>
        )}
        <View style={styles.texts}>
          <Typography variant="body-base-regular" numberOfLines={2}>
            {title}
          </Typography>
          <PricingSummary {...pricing} isFree={isFree} pricingVariantConfig={PRICE_VARIANTS} />
        </View>
        {(pricing?.actualPrice ?? 0) > 0 && (
          <View style={styles.stepper}>
            {isCartUpdating && updatingItemId === sku ? (
              <ActivityIndicator color={PRIMARY[500]} accessibilityLabel="Updating" />
            ) : (
              !isFree && <CartItemHandler quantity={quantity} actions={{ onCartUpdateProduct: step }} />
            )}
          </View>
        )}
      </View>
      {isRx && !isVirtual && <PrescriptionNote {...props} />}
    </View>
  );
});
