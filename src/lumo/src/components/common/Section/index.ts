export { type ISectionProps, Section as default } from './Section';
export { section } from './shape';
