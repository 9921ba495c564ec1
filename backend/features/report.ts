import type { Feature } from '../site.ts';

export const report: Feature = () => {};
