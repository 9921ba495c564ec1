export { ChevronSVG as default } from './ChevronSVG';
