export { PaginatedSlider as default } from './PaginatedSlider';
