import type { Feature } from '../site.ts';

export const cart: Feature = () => {};
