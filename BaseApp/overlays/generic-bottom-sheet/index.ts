export { GenericBottomSheet } from './GenericBottomSheet';
