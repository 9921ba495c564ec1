export { ConsultInfoBanner } from './ConsultInfoBanner';
