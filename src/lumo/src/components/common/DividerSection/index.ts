export { DividerSection as default, type IDividerSectionProps } from './DividerSection';
