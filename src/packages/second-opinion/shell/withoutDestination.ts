import { omitBy } from 'es-toolkit';

/**
 * For route parameters that are laid over an action's data. A link can set them, so they must not say where the
 * action leads or what it calls.
 */
export const withoutDestination = (fields: Readonly<Record<string, unknown>> = {}) =>
  omitBy(fields, (_, key) => /^(?:path$|url$|endpoint)/.test(key));
