export { ChevronSVG as default, type IChevronSVGProps } from './ChevronSVG';
