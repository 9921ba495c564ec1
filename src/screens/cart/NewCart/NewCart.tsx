import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { GLOBAL_CONSTANT } from '@/config/brand-constants';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { AnimationPlayer } from '@/platform/animation';
import { CartAddressItem } from '@/shared/addresses/CartAddressItem';
import { CartAppointmentCardWrapper } from '@/shared/cart/CartAppointmentCardWrapper';
import { onAddToCart } from '@/shared/cart/cartControls';
import { EmptyCartMessage } from '@/shared/cart/CartEmpty';
import { PaymentSummaryV2 } from '@/shared/checkout/PaymentSummaryV2';
import { CartRecommendationContainer, recommendationGroups } from '@/shared/product/Recommendations';
import { findAddress } from '@/stores/checkout';
import { useAfterFirstFrame } from '@/utils/useAfterFirstFrame';

import {
  handleCouponDiscount,
  onMilestoneUnlocked,
  onWalletToggle,
  removeBuildYourOwnKitProducts,
} from '../CartScreen/offerControls';
import type { ICartScreen } from '../CartScreen/useCartScreen';
import { CartProductGrid } from '../lines/CartProductGrid';
import { categoryMapper } from '../lines/categoryMapper';
import { DeliveryStrip } from '../lines/DeliveryStrip';
import { NewCartFooter } from '../NewCartFooter';
import { Offers } from '../offers';
import { UpsellIncentivization } from '../rewards/UpsellIncentivization';
import { WalletCallout } from '../wallet';
import { generateStyles } from './NewCart.styles';

interface IRecommendationsProps {
  screen: ICartScreen;
  isPlusIcon?: boolean;
  showViewAll?: boolean;
  source?: string;
}

function Recommendations({ screen, isPlusIcon, showViewAll, source }: IRecommendationsProps) {
  const { cart, progress, productCardConfig, cartLineItemActions } = screen;
  return (
    <CartRecommendationContainer
      {...progress}
      isPlusIcon={isPlusIcon}
      showViewAll={showViewAll}
      source={source}
      products={recommendationGroups(cart.recommandedProducts)}
      productCardConfig={productCardConfig}
      actions={cartLineItemActions}
    />
  );
}

function EmptyCart(screen: ICartScreen) {
  const styles = useThemedStyleSheet(generateStyles);
  const hasProducts = screen.cart.recommandedProducts.length > 0;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.empty}>
      <EmptyCartMessage stylesConfig={hasProducts && styles.aboveProducts} />
      <Recommendations screen={screen} showViewAll isPlusIcon={false} source="EmptyCart" />
    </ScrollView>
  );
}

function Grids({ cart: { byokProducts, cartProducts }, cartLineItemActions }: ICartScreen) {
  return (
    <>
      {!!byokProducts?.products.length && (
        <CartProductGrid
          state={{
            categoryMappedState: new Map([['byokProducts', byokProducts.products]]),
            showCategoryTitle: true,
            isBYOKProduct: true,
            byokProducts,
          }}
          actions={{ ...cartLineItemActions, removeBuildYourOwnKitProducts }}
        />
      )}
      {cartProducts.length > 0 && (
        <CartProductGrid
          state={{
            categoryMappedState: categoryMapper(cartProducts),
            showCategoryTitle: GLOBAL_CONSTANT.CART.SHOWS_CATEGORY_TITLES,
          }}
          actions={cartLineItemActions}
        />
      )}
    </>
  );
}

function LowerBlocks(screen: ICartScreen) {
  const { cart, page } = screen;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      {cart.recommandedProducts.length > 0 && (
        <View style={styles.recommendations}>
          <Recommendations screen={screen} isPlusIcon={page.isPlusIcon} showViewAll={page.showViewAll} />
        </View>
      )}
      <Offers
        state={{
          dynamicState: { applyDiscountState: cart.applyDiscountState },
          discountedText: cart.pricing.discountText,
          checkoutConfigCoupons: page.checkoutConfigCoupons,
          // A milestone's coupon has taken the place of the kit's own, which may save more.
          hideRemoveCta: !!cart.byokProducts?.products.length && cart.milestoneTier?.state !== 'APPLIED',
        }}
        actions={screen.couponActions}
      />
      <PaymentSummaryV2 state={cart.billingSummary} isBillingSummary hideBottomCallout />
    </>
  );
}

function FilledCart(screen: ICartScreen) {
  const { cart, page, visit, addressProps, proceed } = screen;
  const { milestoneProducts, milestoneTier, pricing, animationUrl } = cart;
  const styles = useThemedStyleSheet(generateStyles);
  // What lies further down follows: the lines needn't wait for it.
  const [isDrawn, setIsDrawn] = useState(false);
  useAfterFirstFrame(() => setIsDrawn(true));

  const { dynamicState } = addressProps;
  const deliveryMsg = dynamicState.pinCodeDetails.toastText;
  return (
    <View style={styles.page}>
      {dynamicState.hasAddresses ? (
        <CartAddressItem {...addressProps} deliveryMsg={deliveryMsg} />
      ) : (
        <DeliveryStrip showDeliveryMsg deliveryMsg={deliveryMsg} />
      )}
      <ScrollView bounces={false} overScrollMode="never">
        <CartAppointmentCardWrapper {...screen.consultation.card} />
        <Grids {...screen} />
        {cart.showMilestones && (
          <UpsellIncentivization
            state={{ milestoneProducts, milestoneTier, pricing, isPlusIcon: page.isPlusIcon }}
            actions={{ handleCouponDiscount, onAddToCart, onMilestoneUnlocked }}
          />
        )}
        {isDrawn && <LowerBlocks {...screen} />}
      </ScrollView>
      <NewCartFooter state={{ pricing, isLoading: proceed.isBusy }} actions={{ onPlaceOrder: proceed.onPlaceOrder }}>
        <WalletCallout state={cart.walletCallout} actions={{ onWalletToggle }} />
      </NewCartFooter>
      {!!animationUrl && !visit.isAnimationDismissed && (
        <CustomPressable
          accessibilityLabel="Close the animation"
          style={styles.overlay}
          onPress={visit.handleAnimationClick}
        >
          <AnimationPlayer source={{ uri: animationUrl }} autoPlay loop speed={1} style={styles.animation} />
        </CustomPressable>
      )}
    </View>
  );
}

/** The cart's newer layout: blocks between an address and a footer that stay in sight. */
export function NewCart(screen: ICartScreen) {
  const { dynamicState, actions } = screen.addressProps;
  const pincode = findAddress(dynamicState.allAddresses, dynamicState.selectedAddressId)?.pincode ?? '';
  const lookUp = useEffectEvent((asked: string) => void actions.getPinCodeDetails(asked));
  useEffect(() => lookUp(pincode), [pincode]);

  return screen.cart.cartTotalItemCount ? <FilledCart {...screen} /> : <EmptyCart {...screen} />;
}
