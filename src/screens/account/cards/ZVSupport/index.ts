export { type IZVSupportContainerProps, ZVSupport } from './ZVSupport';
