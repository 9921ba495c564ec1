export { AddressesBottomSheet, type IAddressesBottomSheetProps } from './AddressesBottomSheet';
export { SelectStates } from './SelectStates';
