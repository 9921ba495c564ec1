export { confirmWish, type IAwaitedProduct, keepWishUntilLogin } from './useNotifyMeStore';
