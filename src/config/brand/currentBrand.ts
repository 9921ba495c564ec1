import { getBundleId } from '@/platform/device';

export type BrandCode = 'ZV' | 'RV' | 'YL';
export type Environment = 'PRODUCTION' | 'STAGING';

const BRAND_WORDS: readonly (readonly [word: string, brand: BrandCode])[] = [
  ['zorvan', 'ZV'],
  ['yulani', 'YL'],
  ['ravelle', 'RV'],
];

export function getCurrentBrand(): BrandCode {
  const bundleId = getBundleId();
  return BRAND_WORDS.find(([word]) => bundleId.includes(word))?.[1] ?? 'ZV';
}

export const getCurrentEnvironment = (): Environment => (getBundleId().includes('staging') ? 'STAGING' : 'PRODUCTION');
