export { BRAND_CONFIG } from './brandConfig';
export { type BrandCode, getCurrentBrand, getCurrentEnvironment } from './currentBrand';
