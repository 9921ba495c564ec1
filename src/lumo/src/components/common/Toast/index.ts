export { MemoizedCustomToast } from './CustomToast';
export { Toast } from './Toast';
