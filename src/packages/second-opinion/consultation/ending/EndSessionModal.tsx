import { SO_STRINGS } from '../../shell/strings';
import { Dialog, EndQuestion } from './Dialog';

interface IEndSessionModalProps {
  modalVisible?: boolean;
  isEnding?: boolean;
  onCloseModal: () => void;
  onCancel: () => void;
  onEndSession: () => void;
}

export const EndSessionModal = ({ modalVisible = true, isEnding, ...handlers }: IEndSessionModalProps) => (
  <Dialog visible={modalVisible} onClose={handlers.onCloseModal}>
    <EndQuestion
      texts={SO_STRINGS}
      isEnding={isEnding}
      onCancel={handlers.onCancel}
      onConfirm={handlers.onEndSession}
    />
  </Dialog>
);
