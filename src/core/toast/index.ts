export { showToast, toast } from './showToast';
export { type IToast, mountToastHost } from './toastHosts';
