export { CartAppShell as default } from './CartAppShell';
