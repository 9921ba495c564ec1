import AppModal, { type IBottomSheetProps } from '../../common/AppModal';

/** A bare sheet at the bottom edge. Its content brings the look; whoever opens it closes it, by `visible`. */
export function BottomSheet({ visible, onBackButtonPress, onBackdropPress, children }: IBottomSheetProps) {
  return (
    <AppModal visible={visible} onBackButtonPress={onBackButtonPress} onBackdropPress={onBackdropPress}>
      {children}
    </AppModal>
  );
}
