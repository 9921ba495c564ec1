export { MediaBannerWithCTAContainer } from './MediaBannerWithCTAContainer';
export { ProductCardGridContainer } from './ProductCardGridContainer';
export type { IGridProductRecord } from './productRecord';
export { bannerData, gridData, gridProduct, type IGridProduct } from './shape';
