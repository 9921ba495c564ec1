export { Chevron as default, type IChevronProps } from './Chevron';
