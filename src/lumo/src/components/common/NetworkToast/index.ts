export { type INetworkToastProps, NetworkToast as default } from './NetworkToast';
