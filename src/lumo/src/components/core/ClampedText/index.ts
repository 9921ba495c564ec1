export { ClampedText as default, type IClampedTextProps } from './ClampedText';
