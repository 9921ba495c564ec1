export { ZVSupport } from './ZVSupport';
