export { MiniInfoBanner } from './MiniInfoBanner';
