import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import { DashedLineHorizontal } from '@/lumo/src/components/common/DashedLineHorizontal';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { CartAddressItemPayment } from '@/shared/addresses/CartAddressItem';
import { GokwikAddressModalWrapper } from '@/shared/addresses/GokwikAddressModal';
import { ApplyDiscount } from '@/shared/checkout/ApplyDiscount';
import { CartFooter } from '@/shared/checkout/CartFooter';
import { PageFailure } from '@/shared/checkout/PageFailure';
import { distinctKeys } from '@/utils/distinctKeys';

import { RXProductCard } from './RXProductCard';
import { generateStyles } from './styles';
import { TreatmentCompliance } from './TreatmentCompliance';
import type { IPlanCart } from './usePlanCart';

// The frame and the sections that both plan carts have, each in its own order.

export function PlanPage({ state, actions, children }: IPlanCart & { children: ReactNode }) {
  const styles = useThemedStyleSheet(generateStyles);
  if (state.hasFailed) return <PageFailure onRetry={actions.retry} />;
  if (state.isCartLoading) return <CartAppShell />;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      <CartFooter
        pricing={state.pricing}
        cartTotalItemCount={state.cartTotalItemCount}
        isLoading={state.isProceedBusy}
        actions={{ onPlaceOrder: actions.navigateToCheckoutAddress }}
      />
      {state.showGokwikAddressModal && (
        <GokwikAddressModalWrapper
          navigateToPayment={actions.navigateToPaymentPage}
          navigateToAddress={actions.navigateToAddressPage}
          setShowGokwikAddressBS={actions.setShowGokwikAddressModal}
        />
      )}
    </View>
  );
}

export function PlanAddress({ state: { isLoggedIn, addressProps } }: IPlanCart) {
  const styles = useThemedStyleSheet(generateStyles);
  if (!isLoggedIn) return null;
  return (
    <View style={addressProps.dynamicState.hasAddresses && styles.section}>
      <CartAddressItemPayment {...addressProps} />
    </View>
  );
}

export function PlanCoupons({ state, actions: { onCouponDiscount, onApplyDiscountClick } }: IPlanCart) {
  const { applyDiscountState, consultation } = state;
  return (
    <ApplyDiscount
      dynamicState={{ applyDiscountState, prescriptionAvailable: consultation.facts.prescriptionAvailable }}
      checkoutConfigCoupons={state.checkoutConfigCoupons}
      discountedText={state.pricing.discountText ?? ''}
      actions={{ onCouponDiscount, onApplyDiscountClick }}
    />
  );
}

export function PlanHeading({ children }: { children: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, STROKE } = useTheme().DLS;
  return (
    <View style={styles.heading}>
      <Typography variant="tag-bold" role="heading" style={styles.headingText}>
        {children}
      </Typography>
      <View style={styles.rule}>
        <DashedLineHorizontal width="100%" stroke={COLOR.PRIMARY[500]} strokeWidth={STROKE[2]} />
      </View>
    </View>
  );
}

export function PlanCompliance({ state }: IPlanCart) {
  const styles = useThemedStyleSheet(generateStyles);
  const texts = state.staticPrescriptionData.treatmentComplianceData;
  if (!texts) return null;
  return (
    <View style={styles.section}>
      <TreatmentCompliance {...texts} completion={state.treatmentComplianceCompletion} />
    </View>
  );
}

/** What the customer keeps, then what they have taken out. */
export function PlanProducts({ state, actions }: IPlanCart) {
  const styles = useThemedStyleSheet(generateStyles);
  const removed = state.removedProducts.map((item) => ({ item, quantity: 0, freeProduct: false }));
  const lines = [...state.products, ...removed];
  const keys = distinctKeys(
    lines.map(({ item, freeProduct }) => ({ id: freeProduct ? `${item.sku}-gift` : item.sku })),
  );
  return (
    <View style={styles.products}>
      {lines.map(({ item, quantity, freeProduct }, position) => (
        <RXProductCard
          key={keys[position]}
          product={item}
          state={{ quantity }}
          isFree={freeProduct}
          isCartUpdating={state.isCartUpdating}
          updatingItemId={state.updatingItemId}
          source={state.source}
          productRemovedAlert={state.staticPrescriptionData.productRemovedAlert}
          actions={{ ...actions, onProductCardClick: () => actions.openProductPreview(item) }}
        />
      ))}
    </View>
  );
}
