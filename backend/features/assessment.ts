/*
 * Exports a feature that does nothing when called, so it registers no routes.
 */
import type { Feature } from '../site.ts';

export const assessment: Feature = () => {};
