export { type IZVSupportContainerProps, ZVSupport, ZVSupport as default } from './ZVSupport';
