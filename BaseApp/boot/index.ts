export { Boot } from './Boot';
