export { showToast, toast } from './showToast';
export { type IToast, mountToastHost, topToastHost } from './toastHosts';
