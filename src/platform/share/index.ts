export { type IShareOptions, type ISingleShareOptions, Share } from './share';
