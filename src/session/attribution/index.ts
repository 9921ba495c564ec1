export { startUserAttributes, useUserAttributesStore } from './useUserAttributesStore';
export { keepCampaign, LOGIN_PARAMS, useUTMTracking, utmTracking } from './utmTracking';
