import type { Feature } from '../site.ts';

export const product: Feature = () => {};
