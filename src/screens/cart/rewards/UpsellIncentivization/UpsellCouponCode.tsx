/*
 * Offers a tier's coupon in a dashed box with a button that applies it. The code comes from the
 * tier and is passed to the caller's handler. The cart store is consulted twice, once at render to
 * disable the button and once at the press, so that a coupon is not applied while the cart is
 * changing.
 */
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { type IMilestoneTier, isCartChanging, useCartStore } from '@/stores/cart';

export interface IUpsellCouponActions {
  handleCouponDiscount?: (isApply: boolean, code: string) => unknown;
}

interface IUpsellCouponCodeProps {
  /**
   * The texts may be missing, but without a code there is nothing to apply and the whole row stays
   * away.
   */
  state: { couponCodeData?: IMilestoneTier['couponCodeData'] };
  actions?: IUpsellCouponActions;
}

export function UpsellCouponCode({ state: { couponCodeData }, actions }: IUpsellCouponCodeProps) {
  const { couponCode, title, subtitle } = couponCodeData ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const { CART_COUPON_APPLY_LABEL } = useLocalisationContext();
  // Subscribes to this one flag, so other changes in the store do not redraw the row.
  const isCartUpdating = useCartStore((cart) => cart.isCartUpdating);
  // Must follow the hooks above, whose order may not depend on the data.
  if (!couponCode) return null;
  const apply = () => {
    // `disabled` is only as fresh as the last render, so the cart is asked again at the moment of
    // the press. `true` asks for the code to be applied rather than removed.
    if (!isCartChanging()) actions?.handleCouponDiscount?.(true, couponCode);
  };

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Typography variant="body-base-bold">
          <RenderHtml>{title}</RenderHtml>
        </Typography>
        <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
          {subtitle}
        </Typography>
      </View>
      <CustomPressable hitSlop={14} disabled={isCartUpdating} onPress={apply}>
        <Typography variant="cta-label-sm" color={PRIMARY[500]}>
          {CART_COUPON_APPLY_LABEL}
        </Typography>
      </CustomPressable>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      marginHorizontal: SIZE[1.5],
      marginBottom: SIZE[1.5],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderStyle: 'dashed',
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[1],
    },
    texts: { flex: 1, gap: SIZE[0.25] },
  });
