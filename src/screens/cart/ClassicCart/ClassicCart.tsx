import { ScrollView, StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { useGoBack } from '@/navigation/hooks';
import { CartAddressItemPayment } from '@/shared/addresses/CartAddressItem';
import { CartAppointmentCardWrapper } from '@/shared/cart/CartAppointmentCardWrapper';
import { CartEmpty } from '@/shared/cart/CartEmpty';
import { CartTalkToDoctorNudge } from '@/shared/cart/CartTalkToDoctorNudge';
import { ApplyDiscount } from '@/shared/checkout/ApplyDiscount';
import { CartFooter } from '@/shared/checkout/CartFooter';
import { PaymentSummaryV2 } from '@/shared/checkout/PaymentSummaryV2';
import { ProgressSteps } from '@/shared/checkout/ProgressSteps';
import { WalletInfoBanner } from '@/shared/wallet/WalletInfoBanner';
import { flattenRecommended, needsDoctor, useCartStore, useRecommendedCart } from '@/stores/cart';
import { firstTimeUserProgress, repeatUserProgress } from '@/stores/checkout';

import { applyMilestoneCoupon, handleIncentiveButtonClicked } from '../CartScreen/offerControls';
import type { ICartScreen } from '../CartScreen/useCartScreen';
import { CartTrustMarkers } from '../CartTrustMarkers';
import { UpsellIncentive } from '../rewards/UpsellIncentive';
import { ListedLines } from './ListedLines';

/** The cart's older layout: one long list under the steps of the checkout. */
export function ClassicCart(screen: ICartScreen) {
  const { cart, page, progress, addressProps, consultation, cartLineItemActions } = screen;
  const { applyDiscountState, pricing } = cart;
  const { isBusy, onPlaceOrder } = screen.proceed;
  const styles = useThemedStyleSheet(generateStyles);
  const goBack = useGoBack();
  const [{ cartRecommendations, isCartRecommendationsLoading: isLoading, ...nudge }, nudgeActions] =
    useRecommendedCart(cart);
  const { hasAddresses, allAddresses } = addressProps.dynamicState;
  // The stored cart holds on to what an answer repeats, such as a second refusal of the same coupon.
  const latestDiscount = useCartStore(({ latestAnswer }) => latestAnswer?.appliedDiscount);
  const hasWallet = cart.walletPoints > 0;
  const wallet = page.walletInfoBanner;

  return (
    <CartEmpty cartTotalItemCount={cart.cartTotalItemCount}>
      <View style={styles.page}>
        <ScrollView>
          <ProgressSteps
            steps={allAddresses.length > 0 ? repeatUserProgress : firstTimeUserProgress}
            activeStep={page.topHeader.activeIndex ?? 0}
            actions={{ onStepClick: () => goBack() }}
            navigateToCheckoutAddress={onPlaceOrder}
          />
          <CartAppointmentCardWrapper {...consultation.card} />
          {screen.login.state.isLoggedIn && (
            <View style={hasAddresses && styles.address}>
              <CartAddressItemPayment {...addressProps} />
            </View>
          )}
          {hasWallet && !!wallet?.topInfoText && (
            <WalletInfoBanner image={wallet.image} infoText={wallet.topInfoText} />
          )}
          <ListedLines lines={screen.allLines} actions={cartLineItemActions} />
          {!needsDoctor(cart.rxStatus) && (
            <CartTalkToDoctorNudge
              state={{ ...nudge, talkToDoctorCallout: cartRecommendations.talkToDoctorCallout, isLoading }}
              actions={nudgeActions}
            />
          )}
          <ApplyDiscount
            dynamicState={{ applyDiscountState, prescriptionAvailable: consultation.facts.prescriptionAvailable }}
            checkoutConfigCoupons={page.checkoutConfigCoupons}
            discountedText={pricing.discountText}
            actions={screen.couponActions}
          />
          {page.upsellIncentive && pricing.subTotal !== undefined && (
            <UpsellIncentive
              {...progress}
              upsellIncetivization={page.upsellIncentive}
              subtotal={pricing.subTotal}
              products={flattenRecommended(cart.recommandedProducts)}
              productCardConfig={screen.productCardConfig}
              discount={latestDiscount}
              couponDetails={applyDiscountState.coupon}
              actions={cartLineItemActions}
              handleCouponDiscount={applyMilestoneCoupon}
              handleIncentiveButtonClicked={handleIncentiveButtonClicked}
            />
          )}
          {cart.billingSummary && <PaymentSummaryV2 state={cart.billingSummary} isBillingSummary />}
          {hasWallet && !!wallet?.bottomInfoText && (
            <WalletInfoBanner image={wallet.image} infoText={wallet.bottomInfoText} />
          )}
          <CartTrustMarkers state={cartRecommendations.cartTrustmarker} isLoading={isLoading} />
        </ScrollView>
        <CartFooter pricing={pricing} offersBanner={cart.offersBanner} isLoading={isBusy} actions={{ onPlaceOrder }} />
      </View>
    </CartEmpty>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[500] },
    address: { marginHorizontal: SIZE[2], marginVertical: SIZE[1] },
  });
