export { MediaBannerWithCTAContainer } from './MediaBannerWithCTAContainer';
export type { IGridProductRecord } from './productRecord';
export { type IShelfSection, ProductShelf } from './ProductShelf';
export { bannerData, gridData, gridProduct, type IGridProduct } from './shape';
