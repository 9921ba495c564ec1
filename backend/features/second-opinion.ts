import type { Feature } from '../site.ts';

export const secondOpinion: Feature = () => {};
