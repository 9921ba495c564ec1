import type { Context } from 'hono';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

/** What a customer chose on the pages of the stepper. */
export const goals: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  const chosen = new Map<string, Record<string, unknown>>();
  const nameOf = (c: Context) => customers.whoAsks(c)?.id ?? 'guest';

  api.post('/growth/goals', record, (c) => {
    const { question, selectedData }: Record<string, unknown> = Object(c.req.valid('json').data);
    const answers = [selectedData].flat();
    if (!textOf(question) || answers.length === 0 || !answers.every(textOf)) {
      return refuse(c, 400, 'Please choose an answer.');
    }
    chosen.set(nameOf(c), { ...chosen.get(nameOf(c)), [textOf(question)]: selectedData });
    return ok(c);
  });

  api.get('/growth/goals', (c) => ok(c, chosen.get(nameOf(c)) ?? {}));
};
