export { GenericBanner as default } from './GenericBanner';
