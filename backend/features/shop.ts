import type { Feature } from '../site.ts';

export const shop: Feature = () => {};
