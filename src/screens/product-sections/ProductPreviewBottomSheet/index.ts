export { ProductPreviewBottomSheet as default } from './ProductPreviewBottomSheet';
