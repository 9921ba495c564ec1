export { BottomSheet as default } from './BottomSheet';
