export { type IPaginatedSliderProps, PaginatedSlider as default } from './PaginatedSlider';
