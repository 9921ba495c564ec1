import { ok } from '../answers.ts';
import { record } from '../requests.ts';
import type { Feature } from '../site.ts';

export const report: Feature = ({ api }) => {
  /* What a customer confirmed about their health. */
  api.post('/utility/diagnosis', record, (c) => ok(c));
};
