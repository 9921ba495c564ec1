import type { Feature } from '../site.ts';

export const overlays: Feature = () => {};
