import { StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { FormScroll } from '@/lumo/src/components/common/FormScroll';
import Loading from '@/lumo/src/components/common/Loading';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { CouponCodeHeader } from '@/shared/checkout/CouponCodeHeader';

import { CouponCardListing } from './CouponCardListing';
import { useCouponScreen } from './useCouponScreen';

/** Takes a coupon for the cart, typed or picked from the offers, and closes once one is in force. */
export function ApplyCouponCodeScreen({ route }: IScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  const texts = useLocalisationContext();
  const { state, actions } = useCouponScreen(route.params);
  const { entry, removes, refusal, listTitle } = state;

  return (
    <View style={styles.page}>
      <Loading isLoading={state.isBusy} mayLeave />
      <CouponCodeHeader cartTotal={state.cartTotal} onBackPress={actions.close} />
      <FormScroll contentContainerStyle={styles.content}>
        <View style={styles.top}>
          <View style={styles.row}>
            <View style={styles.wide}>
              <ThemedTextInput
                accessibilityLabel="Coupon code"
                placeholder={texts.CART_COUPON_ENTER_PLACEHOLDER}
                autoCapitalize="characters"
                autoCorrect={false}
                returnKeyType="done"
                value={entry}
                onChangeText={actions.setEntry}
              />
            </View>
            <CustomPressable
              testID="couponEntryCta"
              disabled={!entry}
              style={styles.button}
              onPress={() => void actions.applyOrRemove(entry)}
            >
              <Typography variant="cta-label-sm" color={entry ? TEXT.BRAND_TEXT : TEXT.SECONDARY_TEXT}>
                {removes ? texts.CART_COUPON_REMOVE_LABEL : texts.CART_COUPON_APPLY_LABEL}
              </Typography>
            </CustomPressable>
          </View>
          {!!refusal && (
            <View testID="couponRefusal" style={styles.row}>
              <OptimizedImage
                source={{ uri: imageUrl('warning') }}
                viewWidth="SMALL"
                resizeMode="contain"
                style={styles.alert}
              />
              <Typography variant="tag-regular" role="alert" style={[styles.wide, styles.refusal]}>
                {refusal}
              </Typography>
            </View>
          )}
          {!!listTitle && (
            <Typography variant="subheading-bold" role="heading" style={styles.title}>
              {listTitle}
            </Typography>
          )}
        </View>
        <CouponCardListing
          couponCards={state.availableCoupons}
          handleCouponDiscount={(code, isFromList) => void actions.applyOrRemove(code, isFromList)}
          handleWalletRechargeCoupon={actions.topUp}
        />
      </FormScroll>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    content: { gap: SIZE[1.5], paddingTop: SIZE[1], paddingBottom: SIZE[3] },
    top: { alignSelf: 'center', gap: SIZE[1], width: '90%' },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    wide: { flex: 1 },
    button: { alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch', minWidth: SIZE[9] },
    alert: { width: SIZE[2], height: SIZE[2] },
    refusal: { color: COLOR.ERROR[500] },
    title: { marginTop: SIZE[1.5] },
  });
