import type { Feature } from '../site.ts';

export const productSections: Feature = () => {};
