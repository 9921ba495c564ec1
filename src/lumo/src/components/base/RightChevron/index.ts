export { type IRightChevronProps, RightChevron as default } from './RightChevron';
