export { type IShowToast, showToast, toast, type ToastType } from './showToast';
export { type IToast, mountToastHost, type ToastHost, topToastHost } from './toastHosts';
