export { MediaBannerWithCTAContainer } from './MediaBannerWithCTAContainer';
export type { IGridProductRecord } from './productRecord';
export type { IGridSection } from './ProductCardGrid';
export { ProductCardGridContainer } from './ProductCardGridContainer';
export { bannerData, gridData, gridProduct, type IGridProduct } from './shape';
