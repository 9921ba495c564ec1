import type { Feature } from '../site.ts';

export const payments: Feature = () => {};
