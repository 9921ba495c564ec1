export { type ISectionProps, Section as default } from './Section';
export { getSectionTitleSize } from './Section.styles';
export { type ISectionConfig, section } from './shape';
