export { type ITypographyProps, Typography as default } from './Typography';
