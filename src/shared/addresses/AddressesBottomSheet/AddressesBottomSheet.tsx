import { View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { AskForConfirmation } from '@/shared/addresses/AskForConfirmation';

import { generateStyles } from './AddressesBottomSheet.styles';
import { type ISelectStatesProps, SelectStates } from './SelectStates';

export interface IAddressesBottomSheetProps {
  states?: ISelectStatesProps['states'] & {
    isVisible?: boolean;
    /** The list of states in place of the question. */
    selectStateOption?: boolean;
    title?: string;
    acceptLabel?: string;
    cancelLabel?: string;
  };
  actions?: ISelectStatesProps['actions'] & {
    setIsVisible?: (isVisible: boolean) => void;
    handleOnAccept?: () => void;
    handleOnCancel?: () => void;
  };
  /** A picture in place of the drawn cross. */
  closeIcon?: string;
  isCloseIconVisible?: boolean;
}

/** Asks yes or no about an address, or for its state. */
export function AddressesBottomSheet({
  states = {},
  actions = {},
  closeIcon = '',
  isCloseIconVisible = false,
}: IAddressesBottomSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { isVisible = false, selectStateOption = false, title = '', acceptLabel = '', cancelLabel = '' } = states;

  function close(answer?: () => void): void {
    answer?.();
    actions.setIsVisible?.(false);
    actions.onCloseBS?.();
  }

  return (
    <BaseBottomSheet visible={isVisible} onBackButtonPress={close} onBackdropPress={close}>
      {isCloseIconVisible && (
        <CustomPressable accessibilityLabel="Close" style={styles.close} onPress={() => close()}>
          <CloseIcon picture={closeIcon} size={styles.closeIcon.width} />
        </CustomPressable>
      )}
      {selectStateOption && <SelectStates states={states} actions={actions} />}
      {!selectStateOption && !!(title || acceptLabel) && (
        <View style={styles.question}>
          <AskForConfirmation
            title={title}
            acceptLabel={acceptLabel}
            cancelLabel={cancelLabel}
            isEnable
            actions={{
              acceptAction: () => close(actions.handleOnAccept),
              cancelAction: () => close(actions.handleOnCancel),
            }}
          />
        </View>
      )}
    </BaseBottomSheet>
  );
}
