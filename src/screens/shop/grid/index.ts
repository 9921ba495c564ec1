export { MediaBannerWithCTAContainer } from './MediaBannerWithCTAContainer';
export { ProductCardGridContainer } from './ProductCardGridContainer';
export type { IGridProductRecord } from './productRecord';
export { bannerData, gridData, gridProduct, type IBannerData, type IGridData, type IGridProduct } from './shape';
