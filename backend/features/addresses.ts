import type { Feature } from '../site.ts';

export const addresses: Feature = () => {};
