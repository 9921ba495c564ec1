export { useCommsHomepage } from './useCommsHomepage';
export { useCommsHomepageTracking } from './useCommsHomepageTracking';
