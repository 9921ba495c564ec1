import type { Feature } from '../site.ts';

export const home: Feature = () => {};
