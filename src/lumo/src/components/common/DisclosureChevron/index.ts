export { DisclosureChevron } from './DisclosureChevron';
