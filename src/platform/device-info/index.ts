export { type DeviceInfo, readDeviceInfo } from './readDeviceInfo';
