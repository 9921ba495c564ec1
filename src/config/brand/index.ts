export { BRAND_CONFIG, BUILT_IN_CONFIG } from './brandConfig';
export { type BrandCode, getCurrentBrand, getCurrentEnvironment } from './currentBrand';
