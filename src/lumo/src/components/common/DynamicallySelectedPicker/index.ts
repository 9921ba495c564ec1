export {
  DynamicallySelectedPicker as default,
  type IDynamicallySelectedPickerProps,
  type IWheelReport,
} from './DynamicallySelectedPicker';
export type { IPickerRowProps, PickerItem } from './DynamicallySelectedPickerListItem';
