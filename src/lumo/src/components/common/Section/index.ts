export { type ISectionProps, Section as default } from './Section';
export { type ISectionConfig } from './Section.styles';
