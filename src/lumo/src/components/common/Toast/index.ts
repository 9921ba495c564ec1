export { MemoizedCustomToast } from './CustomToast';
export { type IToastProps, Toast } from './Toast';
export { AlertOctagonIcon, CheckInCircleIcon, type IToastIconProps } from './ToastIcons';
