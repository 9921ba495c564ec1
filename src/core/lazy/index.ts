export { type ILazyCode, lazyCode, useLazyCode } from './lazyCode';
export { lazyOverlay, lazyView } from './lazyView';
