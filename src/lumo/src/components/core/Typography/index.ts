export { type ITypographyProps, Typography as default } from './Typography';
export { TypographyVariants } from './TypographyVariants';
