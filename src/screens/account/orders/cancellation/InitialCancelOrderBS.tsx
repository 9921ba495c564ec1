import { useTheme } from '@/lumo/src/theme';

import type { IInitialCancellation } from '../orderShapes';
import { ButtonRow, CancelButton } from './CancelButton';
import { CancelSheet, type ICancelSheetProps } from './CancelSheet';

const CONSTANTS = {
  ABORT_CANCEL: 'ABORT_CANCEL',
  CONFIRM_CANCEL: 'CONFIRM_CANCEL',
  TEST_ID_ABORT_CANCEL: 'abortCancel',
};

interface IChoices {
  /** The customer keeps the order. */
  handleOnClose?: () => void;
  onOpenCancellationReason?: () => void;
}

type Props = ICancelSheetProps & IChoices & { initialCancellationData: IInitialCancellation };

/** Asks whether the customer really wants to, where something is at stake. */
export function InitialCancelOrderBS({
  initialCancellationData,
  handleOnClose,
  onOpenCancellationReason,
  ...sheet
}: Props) {
  const { title, description, ctaData } = initialCancellationData;
  return (
    <CancelSheet {...sheet} title={title} paragraphs={description}>
      <ButtonGroup btnGroupData={ctaData} actions={{ handleOnClose, onOpenCancellationReason }} />
    </CancelSheet>
  );
}

interface IButtonGroupProps {
  btnGroupData?: IInitialCancellation['ctaData'];
  actions: IChoices;
}

function ButtonGroup({ btnGroupData = [], actions }: IButtonGroupProps) {
  const { TEXT } = useTheme().DLS.COLOR;
  if (btnGroupData.length === 0) return null;
  return (
    <ButtonRow fillsFromRight>
      {btnGroupData.map(({ type = '', ctaText = '' }) =>
        type === CONSTANTS.ABORT_CANCEL ? (
          <CancelButton
            key={type}
            testID={CONSTANTS.TEST_ID_ABORT_CANCEL}
            label={ctaText}
            onClick={actions.handleOnClose}
          />
        ) : (
          <CancelButton
            key={type}
            testID={CONSTANTS.CONFIRM_CANCEL}
            label={ctaText}
            buttonType="secondary"
            labelColor={TEXT.PRIMARY_TEXT}
            onClick={type === CONSTANTS.CONFIRM_CANCEL ? actions.onOpenCancellationReason : undefined}
          />
        ),
      )}
    </ButtonRow>
  );
}
