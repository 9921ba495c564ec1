export { RightChevron as default } from './RightChevron';
