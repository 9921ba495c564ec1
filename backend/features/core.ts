import { toMerged } from 'es-toolkit';

import { ok, refuse } from '../answers.ts';
import { appConfig } from '../data/appConfig.ts';
import { textCopies } from '../data/textCopies.ts';
import { record } from '../requests.ts';
import type { Feature } from '../site.ts';

/** What somebody settled otherwise for this back end. */
export const newConfigChanges = (): Record<string, unknown> => ({});

/** What the app asks for at every launch, and where it reports its troubles. */
export const core: Feature = ({ api, brand, shared }) => {
  const changes = shared(newConfigChanges);

  api.get('/utility/app-config-merge', (c) => ok(c, toMerged(appConfig(brand, new URL(c.req.url).origin), changes)));

  api.get('/utility/ruro/app-text-copies-config', (c) => ok(c, textCopies(brand)));

  api.post('/utility/app-events/', record, (c) =>
    typeof c.req.valid('json').name === 'string' ? ok(c) : refuse(c, 400, 'An event needs a name.'),
  );
};
