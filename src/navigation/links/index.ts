export { handleLaunchDeepLink, startLinkPause } from './launchLink';
export { isLoggedInOnThisPhone, tradeToken } from './loginLink';
export { useBackgroundDeepLinkHandling } from './useBackgroundDeepLinkHandling';
export { readTarget } from './readLink';
export { startLaunchLink } from './usedOnce';
export { useHandleDeepLinkBackAction } from './useHandleDeepLinkBackAction';
export { useLinking } from './useLinking';
