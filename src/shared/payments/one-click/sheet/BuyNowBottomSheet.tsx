import { ScrollView, StyleSheet, View } from 'react-native';

import { LOADER_ANIMATION } from '@/config/animations';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { IPDPConfig } from '@/stores/app-utilities';
import { useCartRenewal } from '@/stores/cart';
import type { IPaymentEntry } from '@/stores/one-click';

import type { IOrderSummary } from '../shapes';
import { BuyNowFreeGift } from './BuyNowFreeGift';
import { BuyNowPayments, type IPayActions } from './BuyNowPayments';
import { BuyNowPaymentSummary } from './BuyNowPaymentSummary';
import { ChevronV2 } from './ChevronV2';
import { DeliveryAddress, type IDeliveryAddressProps } from './DeliveryAddress';
import { Loading } from './Loading';
import { type IConsultationProps, OrderedProduct } from './OrderedProduct';

interface IBuyNowBottomSheetProps extends IConsultationProps, IDeliveryAddressProps {
  showOneClickCheckoutBS: boolean;
  /** Absent until the order may be paid for. */
  summary?: IOrderSummary;
  paymentToShow?: IPaymentEntry;
  bottomSheetData: IPDPConfig;
  actions: IPayActions & { onBuyNowBSClose: () => void; handleCartNavigation: () => void };
}

function Order({
  summary,
  paymentToShow,
  bottomSheetData,
  addressParams,
  productDetails,
  actions,
  ...consultation
}: IBuyNowBottomSheetProps & { summary: IOrderSummary }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { heading, cartIcon } = bottomSheetData.buyNowBottomSheetData ?? {};
  const { amountSummary, savingSummary, paymentSummary } = summary;
  useCartRenewal();
  return (
    <>
      <View testID="oneClickOrder" style={styles.order}>
        <View style={styles.header}>
          <CustomPressable accessibilityLabel="Close" hitSlop={12} onPress={() => actions.onBuyNowBSClose()}>
            <ChevronV2 />
          </CustomPressable>
          <Typography variant="heading-sm-bold" role="heading" style={styles.heading}>
            {heading}
          </Typography>
          {!!cartIcon && (
            <CustomPressable
              accessibilityLabel="Open the cart"
              hitSlop={12}
              onPress={() => actions.handleCartNavigation()}
            >
              <OptimizedImage source={{ uri: cartIcon }} viewWidth="SMALL" style={styles.cart} />
            </CustomPressable>
          )}
        </View>
        <ScrollView contentContainerStyle={styles.column}>
          <DeliveryAddress
            addressParams={addressParams}
            productDetails={productDetails}
            onBuyNowBSClose={actions.onBuyNowBSClose}
          />
          <View>
            <OrderedProduct
              {...consultation}
              productData={summary.product}
              texts={bottomSheetData.buyNowAppointmentCardData}
            />
          </View>
          {summary.hasFreeGift && (
            <BuyNowFreeGift
              {...bottomSheetData.buyNowFreeGift}
              productImage={summary.freeGiftImage}
              productTitle={summary.freeGiftTitle}
              productPrice={summary.freeGiftPrice}
            />
          )}
          <BuyNowPaymentSummary
            {...bottomSheetData.buyNowPaymentSummary}
            {...paymentSummary}
            amountSummary={amountSummary}
            savingSummary={savingSummary}
          />
        </ScrollView>
      </View>
      <BuyNowPayments
        {...bottomSheetData.buyNowWalletData}
        paymentIcon={paymentToShow?.display?.icon}
        paymentTitle={paymentToShow?.display?.title}
        method={paymentToShow?.method}
        totalPayableAmount={paymentSummary.totalPayableAmount}
        actions={actions}
      />
    </>
  );
}

/** Address, product, price and way to pay at one glance. */
export function BuyNowBottomSheet(props: IBuyNowBottomSheetProps) {
  const { showOneClickCheckoutBS, summary, bottomSheetData, actions } = props;
  const { BACKGROUND } = useTheme().DLS.COLOR;
  const { source = LOADER_ANIMATION, message = 'Please wait while we fetch your order summary' } =
    bottomSheetData.loaderData ?? {};
  return (
    <BaseBottomSheet
      visible={showOneClickCheckoutBS}
      backgroundColor={BACKGROUND[100]}
      onBackButtonPress={actions.onBuyNowBSClose}
      onBackdropPress={actions.onBuyNowBSClose}
    >
      {summary ? <Order {...props} summary={summary} /> : <Loading source={source} message={message} />}
    </BaseBottomSheet>
  );
}

const generateStyles = ({ DLS: { SIZE }, DIMENSION: { window } }: ITheme) =>
  StyleSheet.create({
    order: { flexShrink: 1, minHeight: window.height * 0.3, maxHeight: window.height * 0.8 },
    header: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], padding: SIZE[2], paddingTop: SIZE[1] },
    heading: { flex: 1 },
    cart: { width: SIZE[3], height: SIZE[3] },
    column: { gap: SIZE[1.5], paddingHorizontal: SIZE[2], paddingBottom: SIZE[2] },
  });
