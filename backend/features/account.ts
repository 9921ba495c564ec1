import type { Feature } from '../site.ts';

export const account: Feature = () => {};
