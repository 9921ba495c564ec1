import { getCurrentBrand } from './brand/currentBrand';
import { animationUrl, mediaUrl } from './origins';

const LOADERS = { ZV: 'zv-global-loader-1', YL: 'yl-global-loader', RV: 'rv-global-loader' };

/** Addresses of the animations that the app plays by itself. */
export const LOADER_ANIMATION = animationUrl(LOADERS[getCurrentBrand()]);
/** Fills its frame, where the loader above is a small ring in the middle of a screen. */
export const CIRCULAR_LOADER_ANIMATION = animationUrl('circular-loader');
export const HOUR_GLASS_ANIMATION = animationUrl('hour-glass');
export const CONFETTI_ANIMATION = animationUrl('confetti');
export const GIFT_ANIMATION = animationUrl('gift');
export const CRYING_FACE_ANIMATION = animationUrl('crying-face');
/** A moving picture, which needs no player. */
export const COUPON_ANIMATION = mediaUrl('coupon.gif');
