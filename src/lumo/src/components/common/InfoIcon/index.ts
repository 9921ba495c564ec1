export { type IInfoIconProps, InfoIcon as default } from './InfoIcon';
