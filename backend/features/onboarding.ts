import type { Feature } from '../site.ts';

export const onboarding: Feature = () => {};
