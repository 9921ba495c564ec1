export { BRAND_CONFIG, getDynamicAppKeyConfigs } from './brandConfig';
export { getRVConfig, getYLConfig, getZVConfig, type IBrandConfig } from './brandRecords';
export { type BrandCode, type Environment, getCurrentBrand, getCurrentEnvironment } from './currentBrand';
