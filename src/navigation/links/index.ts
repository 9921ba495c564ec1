export { handleLaunchDeepLink } from './launchLink';
export { useBackgroundDeepLinkHandling } from './useBackgroundDeepLinkHandling';
export { useHandleDeepLinkBackAction } from './useHandleDeepLinkBackAction';
export { useLinking } from './useLinking';
