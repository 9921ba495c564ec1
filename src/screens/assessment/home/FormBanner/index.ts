export { FormBanner } from './FormBanner';
export { InfoBanner } from './InfoBanner';
