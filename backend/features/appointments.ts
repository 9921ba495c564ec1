import type { Feature } from '../site.ts';

export const appointments: Feature = () => {};
