/*
 * Shows how a cart's value compares with a row of milestones, and below that a carousel of
 * products to add. `standingAmong` turns the milestones and the subtotal into a target, a progress
 * and a headline, and `useCouponWarning` turns the last coupon status into a validity flag and a
 * passing message. The two halves are independent: either can be absent while the other shows.
 * Coupon and product presses are passed up to the caller, and nothing here changes the cart.
 */
import { noop } from 'es-toolkit';
import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { MotionView } from '@/platform/motion';
import { CouponCopy } from '@/shared/checkout/CouponCopy';
import { type IProductCarouselProps, ProductCarousel } from '@/shared/product/ProductCarousel';
import { CART_CONSULT_TEXTS, type IDiscountStatus, type IUpsellIncentivization } from '@/stores/cart';
import { formatPrice } from '@/utils/prices';
import type { IProductCardActions, IProductSummary } from '@/widgets/common/ProductCard';

import { standingAmong } from './milestones';
import { generateStyles } from './UpsellIncentive.styles';
import { useCouponWarning } from './useCouponWarning';

export type IProducts = NonNullable<IProductCarouselProps['products']>;

interface IMilestonesProps {
  /**
   * Milestones must come in ascending order of value, because the one after the last that is
   * reached is taken as the target. With 500, 1000 and 1500, a subtotal of 600 has earned the
   * first and heads for the second.
   */
  upsellIncetivization?: IUpsellIncentivization;
  subtotal?: number;
  /** What came of the last attempt to use a coupon. */
  discount?: { discountStatus?: { coupon?: IDiscountStatus } };
  couponDetails?: { isApplied?: boolean; value?: string };
  handleCouponDiscount?: (isApply: boolean, code: string) => unknown;
  handleIncentiveButtonClicked?: (label: string, code: string) => void;
}

export interface IUpsellIncentiveProps
  extends IMilestonesProps, Pick<IProductCarouselProps, 'isCartUpdating' | 'updatingItemId' | 'productCardConfig'> {
  products?: IProducts;
  /**
   * Callers receive a whole request rather than the bare product that the carousel hands over,
   * hence the type of its own for `onAddToCart`.
   */
  actions?: Omit<IProductCardActions, 'onAddToCart'> & {
    onAddToCart?: (request: { product: IProductSummary; isMiniCart: false }) => unknown;
  };
}

/**
 * When the subtotal changes, the bar glides to its new width in 400 ms instead of jumping.
 */
const FILLING = { transitionProperty: 'width', transitionDuration: 400 } as const;

/**
 * A missing subtotal counts as 0, which leaves the first milestone as the target and draws no bar.
 * `forChip` gathers the props that only the coupon chip needs.
 */
function Milestones({ upsellIncetivization, subtotal = 0, discount, ...forChip }: IMilestonesProps) {
  const { mileStones = [], hideMileStones, couponImage, buttonFunctionality = 'apply' } = upsellIncetivization ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  const { ERROR, PRIMARY, SUCCESS, TEXT } = useTheme().DLS.COLOR;
  const { CART_VALUE_TEXT } = useLocalisationContext();
  const standing = standingAmong(mileStones, subtotal);
  // Has to stay above the early return, since hooks must run in the same order on every render,
  // including those that show nothing.
  const { isValidCoupon, warning } = useCouponWarning(discount?.discountStatus?.coupon);
  // `standing` is undefined when the list of milestones is empty.
  if (!standing || hideMileStones) return null;

  const { isAllReached, target, progress, headline, reached } = standing;
  // Progress is capped at 1, so the exact comparison holds once the target is met. A cart of 1200
  // against 1500 gives 0.8: a width of 80% in the primary colour, not yet the success colour.
  const fill = { width: `${progress * 100}%`, backgroundColor: progress === 1 ? SUCCESS[500] : PRIMARY[500] } as const;
  // The spoken percentage is rounded down, so 0.999 is read as 99 and 100 is kept for a full bar.
  // The coupon line and its warning need an earned milestone, so a refusal that arrives before the
  // first one is not shown.
  return (
    <View style={styles.milestones}>
      <Typography variant={isAllReached ? 'subheading-bold' : 'subheading-regular'} style={styles.header}>
        <RenderHtml>{headline}</RenderHtml>
      </Typography>
      <View style={styles.values}>
        <Typography variant="body-base-regular">{CART_VALUE_TEXT}</Typography>
        <Typography
          variant="body-base-bold"
          color={TEXT.BRAND_TEXT}
        >{`${formatPrice(subtotal)}/${formatPrice(target)}`}</Typography>
      </View>
      {progress > 0 && (
        <View
          accessible
          accessibilityRole="progressbar"
          accessibilityLabel={CART_VALUE_TEXT}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={Math.floor(progress * 100)}
          style={styles.track}
        >
          <MotionView style={[styles.fill, fill]} motion={FILLING} />
        </View>
      )}
      {reached && (
        <>
          <View style={styles.couponLine}>
            <OptimizedImage source={{ uri: couponImage }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
            <Typography variant="body-base-regular" color={SUCCESS[500]} style={styles.couponText}>
              <RenderHtml>{reached.mileStoneCouponCodeText}</RenderHtml>
            </Typography>
          </View>
          <CouponCopy
            couponDetails={forChip.couponDetails}
            handleCouponDiscount={forChip.handleCouponDiscount ?? noop}
            handleIncentiveButtonClicked={forChip.handleIncentiveButtonClicked ?? noop}
            copyText={reached.mileStoneCouponCode}
            isValidCoupon={isValidCoupon}
            buttonFunctionality={buttonFunctionality}
          />
          {!!warning && (
            <Typography variant="cta-label-sm" accessibilityRole="alert" color={ERROR[500]}>
              {warning}
            </Typography>
          )}
        </>
      )}
    </View>
  );
}

/** How far the cart is from its next reward, the coupon that it has earned, and products that would take it further. */
export function UpsellIncentive({
  products = [],
  actions,
  isCartUpdating,
  updatingItemId,
  productCardConfig,
  ...forMilestones
}: IUpsellIncentiveProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { CART_RECOMMENDED_TEXT } = useLocalisationContext();
  // `onAddToCart` comes after the spread so that it replaces whatever the caller's actions hold
  // under that name, wrapping the product in a request marked as not from the mini cart.
  return (
    <View>
      <Milestones {...forMilestones} />
      {products.length > 0 && (
        <>
          <Typography variant="subheading-bold" accessibilityRole="header" style={styles.recommended}>
            {CART_RECOMMENDED_TEXT}
          </Typography>
          <ProductCarousel
            products={products}
            isCartUpdating={isCartUpdating}
            updatingItemId={updatingItemId}
            productCardConfig={productCardConfig}
            from={CART_CONSULT_TEXTS.CART_ADD_ON}
            initialProductsToRender={4}
            actions={{ ...actions, onAddToCart: (product) => actions?.onAddToCart?.({ product, isMiniCart: false }) }}
          />
        </>
      )}
    </View>
  );
}
