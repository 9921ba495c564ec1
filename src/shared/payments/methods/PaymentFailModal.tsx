/*
 * Tells the customer that a payment failed and sends the button, the cross and the modal's own
 * dismissal through one close(). That lowers the error flag and records the event. A wallet
 * payment then just resets a flag in the cart store, while any other payment calls handleFailure,
 * fetches the cart again and resets the flag afterwards. A ref lets this run once for each
 * failure.
 */
import { noop } from 'es-toolkit';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { iconUrl } from '@/config/origins';
import { record, type Shaped, text } from '@/core/shape';
import Button from '@/lumo/src/components/common/Button';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import ModalView from '@/lumo/src/components/common/ModalView';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { fetchCart, useCartStore } from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';

/**
 * Serves both as the reader of the page record's texts and as the source of the data prop's type,
 * so a field added here reaches both.
 */
export const paymentFailedData = record({ title: text, subtitle: text, buttonText: text });

export interface IPaymentFailModalProps {
  isPaymentError?: boolean;
  data?: Shaped<typeof paymentFailedData>;
  isShowCrossIcon?: boolean;
  crossIcon?: string;
  /** With "Wallet", closing it leaves cart and screen alone. */
  paymentType?: string;
  actions?: { handleSetPaymentError?: (isPaymentError: boolean) => void; handleFailure?: () => void };
}

export function PaymentFailModal({
  isPaymentError = false,
  data = {},
  isShowCrossIcon = true,
  crossIcon = iconUrl('close'),
  paymentType = '',
  actions: { handleSetPaymentError = noop, handleFailure = noop } = {},
}: IPaymentFailModalProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The defaults replace only what is undefined. An empty title or subtitle stays empty, and its
  // line is left out below.
  const {
    title = 'Your Payment has failed!',
    subtitle = 'Please retry the payment to complete your order',
    buttonText = 'Retry Payment',
  } = data;

  // It still takes presses while it fades, and a second one would close a second screen.
  const isClosing = useRef(false);
  // Arms close() again when a new failure is raised. The modal stays mounted between failures, so
  // without this the ref would stay true and the second failure could not be closed.
  useEffect(() => {
    if (isPaymentError) isClosing.current = false;
  }, [isPaymentError]);

  // The guard is a ref because a press must see the change at once; state would not change until
  // the next render, and a quick second press would get through.
  function close(): void {
    if (isClosing.current) return;
    isClosing.current = true;
    handleSetPaymentError(false);
    analytics.trigger(EVENT_MAP.PAYMENT_FAILED, { from: 'Payment fail modal' });
    // Reads the store at the moment it runs, so it can wait for the fetch without subscribing the
    // modal to the cart.
    const endReturn = () => useCartStore.getState().setCartInFocusAndRefetched(false);
    // The match is exact. With no paymentType the default is not "Wallet", so the failure is
    // treated like an order's.
    if (paymentType === 'Wallet') return endReturn();
    // First, so that nobody starts another payment on a page that is about to close.
    handleFailure();
    // Nobody waits for the fetch. The flag is reset once it has succeeded, not when it starts.
    void fetchCart().then(endReturn);
  }

  return (
    <ModalView modalVisible={isPaymentError} setModalVisible={close}>
      <View style={styles.content}>
        <View style={styles.titleRow}>
          {!!title && (
            <Typography variant="subheading-bold" role="heading" testID="paymentFailedTitle" style={styles.title}>
              {title}
            </Typography>
          )}
          {isShowCrossIcon && (
            <CustomPressable accessibilityLabel="Close" testID="closeRetryPaymentModal" hitSlop={12} onPress={close}>
              <CloseIcon picture={crossIcon} size={styles.cross.width} />
            </CustomPressable>
          )}
        </View>
        {!!subtitle && (
          <Typography variant="body-base-regular" testID="paymentFailedSubtitle" style={styles.subtitle}>
            {subtitle}
          </Typography>
        )}
        <Button fullWidth textVariant="cta-label-lg" testID="retryPaymenButton" onPress={close}>
          {buttonText}
        </Button>
      </View>
    </ModalView>
  );
}

/**
 * The cross gives its width to the icon as well, so both sizes change here. With no title to fill
 * the row, flex-end keeps the cross at the right.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    content: { gap: SIZE[1] },
    titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: SIZE[1] },
    title: { flex: 1, color: COLOR.ERROR[500] },
    cross: { width: SIZE[3], height: SIZE[3] },
    subtitle: { marginBottom: SIZE[1], color: COLOR.TEXT.SECONDARY_TEXT },
  });
