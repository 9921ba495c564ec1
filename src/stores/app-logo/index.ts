export { useAppLogoStore } from './useAppLogoStore';
