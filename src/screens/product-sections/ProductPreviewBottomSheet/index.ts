export {
  type IProductPreviewBottomSheetProps,
  ProductPreviewBottomSheet as default,
} from './ProductPreviewBottomSheet';
