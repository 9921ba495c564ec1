import type { Feature } from '../site.ts';

export const checkout: Feature = () => {};
