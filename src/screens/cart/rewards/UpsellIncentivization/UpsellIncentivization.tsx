/*
 * Draws one reward tier: an icon and headline over a progress bar, with a lower part chosen by the
 * tier's state. `LOCKED` brings the product list and `UNLOCKED` the coupon row, while in other
 * states the lower part is empty. Data flows down from the props, and presses go back up through
 * `actions`. The block itself keeps just the look it was mounted with, and reports the change to
 * `UNLOCKED`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GIFT_ANIMATION } from '@/config/animations';
import { iconUrl } from '@/config/origins';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import type { CartPricing, CartProduct, IMilestoneTier } from '@/stores/cart';

import { type IUpsellCouponActions, UpsellCouponCode } from './UpsellCouponCode';
import type { IUpsellProductActions } from './UpsellProductCard';
import { UpsellProducts } from './UpsellProducts';
import { UpsellProgressBar } from './UpsellProgressBar';

export interface IUpsellIncentivizationProps {
  state?: {
    milestoneTier?: IMilestoneTier;
    pricing?: CartPricing;
    milestoneProducts?: readonly CartProduct[];
    /** The cards' buttons show a plus instead of a word. */
    isPlusIcon?: boolean;
  };
  actions?: IUpsellCouponActions &
    IUpsellProductActions & {
      /**
       * `Cart Total` is the discounted price, not the subtotal that the bar displays: with a
       * subtotal of 600.5 and a discounted price of 550, it reports 550.
       */
      onMilestoneUnlocked?: (properties: { 'Tier Value': number; 'Cart Total': number }) => void;
    };
}

/** The reward that the back end holds out for the cart's value: products that would reach it, then its coupon. */
export function UpsellIncentivization({ state = {}, actions }: IUpsellIncentivizationProps) {
  const { milestoneTier: tier = {}, pricing, milestoneProducts, isPlusIcon } = state;
  // A tier without a state is treated as locked, so an empty block still offers products.
  const { state: tierState = 'LOCKED', value = 0, productCtaText, couponCodeData } = tier;
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  // The block keeps its look while the cart changes under it.
  const [{ gradient, isIconLottie, iconLottie = GIFT_ANIMATION, iconImage = iconUrl('gift') }] = useState(tier);

  // An effect event reads the value and price of the latest render without making them
  // dependencies. As plain dependencies, each price change in an unlocked tier would send another
  // report.
  const reportUnlock = useEffectEvent(() =>
    actions?.onMilestoneUnlocked?.({ 'Tier Value': value, 'Cart Total': pricing?.displayDiscountedPrice ?? 0 }),
  );
  // Runs on mount and when the state changes, so a block that first appears unlocked reports too.
  // Going from `UNLOCKED` to `LOCKED` and back reports a second time.
  useEffect(() => {
    if (tierState === 'UNLOCKED') reportUnlock();
  }, [tierState]);

  // Only an applied tier lets the bar hide on completion, so an unlocked one at 100 still shows
  // its amounts.
  return (
    <View style={styles.block}>
      <LinearGradient
        colors={[gradient?.startColor ?? PRIMARY[100], gradient?.endColor ?? NEUTRALS.WHITE]}
        style={styles.upperPart}
      >
        <View style={styles.header}>
          {isIconLottie ? (
            <View style={styles.backing}>
              <AnimationPlayer source={{ uri: iconLottie }} autoPlay loop resizeMode="contain" style={styles.icon} />
            </View>
          ) : (
            <OptimizedImage source={{ uri: iconImage }} viewWidth="FULL" resizeMode="contain" style={styles.icon} />
          )}
          <Typography
            variant="body-base-regular"
            color={tierState === 'LOCKED' ? TEXT.PRIMARY_TEXT : PRIMARY[500]}
            style={styles.headline}
          >
            <RenderHtml>{tier.discountText}</RenderHtml>
          </Typography>
        </View>
        <UpsellProgressBar
          progress={tier.progress}
          displayTotalAmount={pricing?.subTotal}
          currentMileStoneValue={value}
          shouldHideProgressOnCompletion={tierState === 'APPLIED'}
        />
      </LinearGradient>
      {tierState === 'UNLOCKED' && <UpsellCouponCode state={{ couponCodeData }} actions={actions} />}
      {tierState === 'LOCKED' && (
        <UpsellProducts state={{ milestoneProducts, productCtaText, isPlusIcon }} actions={actions} />
      )}
    </View>
  );
}

/**
 * `overflow` clips the gradient to the block's rounded corners, and the icon's backing uses it in
 * the same way for the animation.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    block: {
      overflow: 'hidden',
      marginHorizontal: SIZE[2],
      marginTop: SIZE[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    upperPart: { gap: SIZE[1.5], padding: SIZE[1.5] },
    header: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    backing: { overflow: 'hidden', borderRadius: BORDER_RADIUS[2], backgroundColor: COLOR.NEUTRALS.WHITE },
    icon: { width: SIZE[4], height: SIZE[4] },
    headline: { flex: 1 },
  });
