import { ok } from '../answers.ts';
import { newCustomers } from '../customers.ts';
import { BROKEN_COACH_CARDS, coachCards } from '../data/home/actionCards.ts';
import { record, textOf } from '../requests.ts';
import type { Feature } from '../site.ts';

/** The home page: its widgets, and the data of those that take longer. */
export const home: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);

  api.get('/page/home', (c) => ok(c, []));
  api.post('/page/lazy', record, (c) => ok(c, {}));

  api.get('/coach/cards', (c) => ok(c, coachCards(new URL(c.req.url).origin)));
  api.get('/coach/broken-cards', (c) => ok(c, BROKEN_COACH_CARDS));

  /** Stands for all that the buttons of cards ask for. The request says what the answer shall hold. */
  api.post('/page/card-action', record, (c) => {
    const { message, ...data } = c.req.valid('json');
    const customer = customers.whoAsks(c);
    if (customer && typeof data.reward === 'number') customer.walletPoints += data.reward;
    return ok(c, data, textOf(message));
  });
};
