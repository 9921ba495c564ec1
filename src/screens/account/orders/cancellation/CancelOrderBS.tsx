import type { ICancellation } from '../orderShapes';
import { ButtonRow, CancelButton } from './CancelButton';
import { CancelSheet, type ICancelSheetProps } from './CancelSheet';
import type { CancelOrderButtonAction, ICancelOrderActionParams } from './useCancelOrder';

const ONLY_CLOSING: readonly string[] = ['close', 'navigate_to_orders'] satisfies CancelOrderButtonAction[];

interface ICancelOrderBSProps extends ICancelSheetProps {
  cancellation?: ICancellation;
  orderId: string;
  handleCancelOrder?: (pressed: ICancelOrderActionParams) => unknown;
}

/** The last word before a cancellation, its result, or the state of a refund. */
export function CancelOrderBS({ cancellation, orderId, handleCancelOrder, ...sheet }: ICancelOrderBSProps) {
  if (!cancellation) return null;
  const { title, refundDetails, ctaButtons } = cancellation;
  const { communicationTexts = [], warningTexts = [] } = refundDetails ?? {};
  return (
    <CancelSheet {...sheet} title={title || 'Cancel Order'} paragraphs={[...communicationTexts, ...warningTexts]}>
      <RenderButtons
        ctaButtons={ctaButtons}
        orderId={orderId}
        actions={{ handleCancelOrder, onBackButtonPress: sheet.onBackButtonPress }}
      />
    </CancelSheet>
  );
}

interface IRenderButtonsProps {
  ctaButtons?: ICancellation['ctaButtons'];
  orderId: string;
  actions: Pick<ICancelOrderBSProps, 'handleCancelOrder' | 'onBackButtonPress'>;
}

function RenderButtons({ ctaButtons = [], orderId, actions }: IRenderButtonsProps) {
  function press(buttonAction: string): void {
    const onlyCloses = ONLY_CLOSING.includes(buttonAction);
    if (onlyCloses || buttonAction === 'continue_shopping') actions.onBackButtonPress?.();
    if (!onlyCloses) actions.handleCancelOrder?.({ buttonAction, orderId });
  }
  return (
    <ButtonRow>
      {ctaButtons.map(({ label = '', buttonType, buttonAction = 'confirm' }) => (
        <CancelButton key={buttonAction} label={label} buttonType={buttonType} onClick={() => press(buttonAction)} />
      ))}
    </ButtonRow>
  );
}
