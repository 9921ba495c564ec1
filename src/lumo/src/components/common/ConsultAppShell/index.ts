export { ConsultAppShell as default } from './ConsultAppShell';
