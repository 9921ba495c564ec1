export { toggleSwitch } from './shape';
export { type IPermissionActions, type ISwitchPress, ToggleSwitch } from './ToggleSwitch';
