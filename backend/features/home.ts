import { ok } from '../answers.ts';
import { record } from '../requests.ts';
import type { Feature } from '../site.ts';

/** The home page: its widgets, and the data of those that take longer. */
export const home: Feature = ({ api }) => {
  api.get('/page/home', (c) => ok(c, []));
  api.post('/page/lazy', record, (c) => ok(c, {}));
};
