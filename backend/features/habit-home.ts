import type { Feature } from '../site.ts';

export const habitHome: Feature = () => {};
