import type { Feature } from '../site.ts';
import { flows } from './onboarding/flows.ts';

/** The flows, and the routes that their steps call. */
export const onboarding: Feature = (site) => {
  for (const part of [flows]) part(site);
};
