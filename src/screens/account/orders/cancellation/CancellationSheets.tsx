import { CancellationReasonBS } from './CancellationReasonBS';
import { CancelOrderBS } from './CancelOrderBS';
import { InitialCancelOrderBS } from './InitialCancelOrderBS';
import type { ICancelFlow } from './useCancelOrder';

/** The sheet of the step at which a cancellation stands. */
export function CancellationSheets({ state, actions }: ICancelFlow) {
  const { initialCancellationData, cancellationReasonData, cancelData } = state.cancellationData;
  const shown = { visible: true, isCancelling: state.isCancelling };
  const closing = { onBackButtonPress: actions.handleResetData, onBackdropPress: actions.handleResetData };

  if (state.showInitialCancellation && initialCancellationData) {
    return (
      <InitialCancelOrderBS
        {...shown}
        {...closing}
        initialCancellationData={initialCancellationData}
        handleOnClose={actions.handleOnClose}
        onOpenCancellationReason={actions.onInitialCancelConfirm}
      />
    );
  }
  if (state.showCancellationReason && cancellationReasonData) {
    return (
      <CancellationReasonBS
        {...shown}
        cancellationReasonModalData={cancellationReasonData}
        onClose={actions.handleResetData}
        onOpenCancelOrder={actions.onCancelReasonConfirm}
      />
    );
  }
  if (!state.showCancellation) return null;
  return (
    <CancelOrderBS
      {...shown}
      {...closing}
      cancellation={cancelData}
      orderId={state.orderForCancellation.orderId}
      handleCancelOrder={actions.handleCancelOrder}
    />
  );
}
