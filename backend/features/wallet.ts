import type { Feature } from '../site.ts';

export const wallet: Feature = () => {};
