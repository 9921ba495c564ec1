export { BRAND_CONFIG, BUILT_IN_CONFIG, HAS_OVERRIDES } from './brandConfig';
export { type BrandCode, getCurrentBrand, getCurrentEnvironment } from './currentBrand';
