export { type ISectionProps, Section as default } from './Section';
export { type ISectionConfig, section } from './shape';
