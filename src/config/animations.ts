import { getCurrentBrand } from './brand/currentBrand';
import { animationUrl } from './origins';

const LOADERS = { ZV: 'zv-global-loader-1', YL: 'yl-global-loader', RV: 'rv-global-loader' };

/** Addresses of the animations that the app plays by itself. */
export const LOADER_ANIMATION = animationUrl(LOADERS[getCurrentBrand()]);
export const HOUR_GLASS_ANIMATION = animationUrl('hour-glass');
export const CONFETTI_ANIMATION = animationUrl('confetti');
export const GIFT_ANIMATION = animationUrl('gift');
export const CRYING_FACE_ANIMATION = animationUrl('crying-face');
