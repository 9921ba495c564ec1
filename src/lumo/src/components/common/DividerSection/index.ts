export { DividerSection as default } from './DividerSection';
