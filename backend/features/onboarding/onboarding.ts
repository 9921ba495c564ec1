import type { Feature } from '../../site.ts';
import { cards } from './cards.ts';
import { flows } from './flows.ts';
import { goals } from './goals.ts';

/** The flows, and the routes that their steps call. */
export const onboarding: Feature = (site) => {
  for (const part of [flows, goals, cards]) part(site);
};
