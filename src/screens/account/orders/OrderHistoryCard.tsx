/*
 * Draws one order and turns a press on one of its buttons into a call of the list's actions. Which
 * buttons there are comes with the data, and their keys decide what a press does. The cancellation
 * itself is run outside the card, which receives its progress and result through data and shows
 * them in its own sheet. Only the open refund and the last seen error are state of the card.
 * Closing a result calls handleRefetch, which ends the cancellation for the whole list.
 */
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallow } from 'zustand/shallow';

import { useIsUnderWay } from '@/actions';
import { toast } from '@/core/toast';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { useIsChanging } from '@/session/changes';

import { CancelOrderBS } from './cancellation/CancelOrderBS';
import type { ICancelFlow, IIsCancelled, IIsCancelling } from './cancellation/useCancelOrder';
import { OrderDetailsRow } from './OrderDetailsRow';
import type { ICancellation, OrderHistoryEntry } from './orderShapes';

interface IOrderActions extends Pick<
  ICancelFlow['actions'],
  'handleSetOrderForCancellation' | 'handleCancelOrder' | 'handleCancelOrderCT' | 'isCancellingOne'
> {
  onViewOrderDetailsClicked: (orderId: string, onGoing: boolean) => void;
  onViewAppointment: () => void;
  onReorder: (order: { orderId: string }) => void;
  /** Fetches the list again and ends the cancellation. */
  handleRefetch: () => void;
}

export interface ICancellationOfOrder {
  isCancelling?: IIsCancelling;
  isCancelled?: IIsCancelled;
  cancelledData?: ICancellation;
}

export interface IOrderHistoryCardProps {
  /** The order, with the state of the list's one cancellation if that is about it. */
  data: OrderHistoryEntry & ICancellationOfOrder;
  actions?: Partial<IOrderActions>;
  /** A request of the cancellation has failed. */
  isError?: boolean;
}

const STILL_CANCELLING = 'Your cancellation is still on its way. We’ll tell you how it ends.';

/**
 * The list builds a new data object for each render, so data is compared field by field. Nested
 * values such as isCancelling still count by identity, and so does actions: a caller that passes a
 * new actions object each time makes the memo useless.
 */
const isSameCard = (before: IOrderHistoryCardProps, after: IOrderHistoryCardProps) =>
  before.actions === after.actions && before.isError === after.isError && shallow(before.data, after.data);

/** An order, with the buttons that the back end has chosen for it. Its own sheet tells of its cancellation or refund. */
export const OrderHistoryCard = memo(function OrderHistoryCard({
  data,
  actions = {},
  isError = false,
}: IOrderHistoryCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { CATEGORY, ERROR, NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const { orderId, status, statusColor, cancellation, refund, isCancelling, isCancelled } = data;
  const [isRefundOpen, setIsRefundOpen] = useState(false);
  // The result counts only for the order that it names, so another order's result never opens a
  // sheet here.
  const result = isCancelled?.cancelled && isCancelled.orderId === orderId ? data.cancelledData : undefined;
  const buttons = data.orderHistoryCTA?.ctaData ?? [];
  const isReordering = useIsUnderWay({ action: 'REORDER_WITH_ORDER_ID', actionData: { orderId } });
  // Also one whose sheet the customer has closed.
  const isBeingCancelled = useIsChanging(`order ${orderId}`);
  // Looked up by button key. REFUND stands for cancelling as well as for refund details, so it is
  // busy from the loading of the details to the end of the request. A key without an entry, such
  // as TRACK_ORDER, is never marked as busy.
  const underWay: Partial<Record<string, boolean>> = {
    REFUND: isBeingCancelled || isCancelling?.isLoading,
    REORDER: isReordering,
  };

  // Closing refund details merely hides them. Closing a result also reloads the list, as the
  // order's status has changed by then.
  function closeSheet(): void {
    setIsRefundOpen(false);
    if (result) actions.handleRefetch?.();
  }

  // A failure closes the sheet once; it can be opened again afterwards.
  const [wasError, setWasError] = useState(isError);
  // Setting state while rendering makes React render again at once, before the refund sheet is
  // painted next to the error. The comparison with wasError keeps this from looping: it holds only
  // in the render in which isError changes.
  if (isError !== wasError) {
    setWasError(isError);
    if (isError) setIsRefundOpen(false);
  }
  // Reads the latest result without being a dependency of the effect below. Were result a
  // dependency, its arrival could run the effect as well, and not just a change of isError.
  const closeResult = useEffectEvent(() => result && actions.handleRefetch?.());
  useEffect(() => {
    if (isError) closeResult();
  }, [isError]);

  function cancelOrShowRefund(): void {
    // Has to come first: a request that is still running must not be followed by a second one for
    // the same order.
    if (isBeingCancelled) return toast('warning', STILL_CANCELLING);
    // Only one cancellation runs in the list at a time. isCancellingOne is asked at the moment of
    // the press, since a value from the last render would be out of date for a second press in the
    // same frame. An order that may not start one falls through to its refund details, or does
    // nothing without them.
    if (cancellation?.eligible && !actions.isCancellingOne?.()) {
      void actions.handleSetOrderForCancellation?.(orderId, cancellation, data.paymentMode);
      actions.handleCancelOrderCT?.({ key: 'cancel_order_click', data: { orderNo: orderId } });
    } else if (refund?.eligible) setIsRefundOpen(true);
  }

  // A key that is not listed here does nothing, so the back end can send a new button without
  // breaking the card.
  function handleOrderHistoryCTA(key: string): void {
    if (key === 'TRACK_ORDER') actions.onViewOrderDetailsClicked?.(orderId, data.onGoing);
    else if (key === 'RX_PENDING') actions.onViewAppointment?.();
    else if (key === 'REORDER') actions.onReorder?.({ orderId });
    else if (key === 'REFUND') cancelOrShowRefund();
  }

  // The sheet is given the result before the refund, so a finished cancellation replaces refund
  // details that are still open.
  return (
    <View testID={`order-${orderId}`} style={styles.card}>
      {!!status && (
        <View style={[styles.tag, { backgroundColor: statusColor ?? CATEGORY('skin')[400] }]}>
          <Typography testID="orderStatus" variant="tag-bold" color={NEUTRALS.WHITE}>
            {status}
          </Typography>
        </View>
      )}
      <OrderDetailsRow {...data} />
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map(({ key, label, buttonType }) => {
            const isPrimary = buttonType === 'primary';
            return (
              <CustomPressable
                key={key}
                aria-busy={underWay[key]}
                style={[styles.button, { backgroundColor: isPrimary ? PRIMARY[500] : ERROR[100] }]}
                onPress={() => handleOrderHistoryCTA(key)}
              >
                <Typography variant="cta-label-sm" color={isPrimary ? NEUTRALS.WHITE : ERROR[500]} style={styles.label}>
                  {label}
                </Typography>
              </CustomPressable>
            );
          })}
        </View>
      )}
      <CancelOrderBS
        visible
        cancellation={result ?? (isRefundOpen ? refund : undefined)}
        orderId={orderId}
        isCancelling={isCancelling}
        handleCancelOrder={actions.handleCancelOrder}
        onBackButtonPress={closeSheet}
        onBackdropPress={closeSheet}
      />
    </View>
  );
}, isSameCard);

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      gap: SIZE[1.5],
      padding: SIZE[2],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.BACKGROUND[500],
    },
    tag: {
      alignSelf: 'flex-start',
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.5],
      borderRadius: BORDER_RADIUS[0.5],
    },
    buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZE[1] },
    button: {
      flexGrow: 1,
      flexBasis: '40%',
      justifyContent: 'center',
      minHeight: SIZE[5.5],
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
    },
    label: { textAlign: 'center' },
  });
