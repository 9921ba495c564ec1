export {
  DynamicallySelectedPicker as default,
  type IDynamicallySelectedPickerProps,
  type IWheelReport,
} from './DynamicallySelectedPicker';
export {
  DynamicallySelectedPickerListItem,
  type IPickerRowProps,
  type PickerItem,
} from './DynamicallySelectedPickerListItem';
