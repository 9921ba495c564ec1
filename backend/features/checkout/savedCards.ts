import type { Sent } from '@/core/shape';
import type { savedCard } from '@/stores/checkout/useSavedCardsStore';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { MEERA } from '../../data/people.ts';
import { record } from '../../requests.ts';
import type { Feature } from '../../site.ts';

const MEERAS_CARDS = [
  {
    card_token: 'card_7f3a91c2',
    card_brand: 'VISA',
    card_number: '4111-XXXXXXXX-1111',
    name_on_card: 'Meera Nair',
    nickname: 'Salary card',
    card_balance: '',
  },
  {
    card_token: 'card_c48e05bd',
    card_brand: 'AMEX',
    card_number: '3782-XXXXXXX-0005',
    name_on_card: 'Meera Nair',
    nickname: '',
    card_balance: '',
  },
] satisfies Sent<typeof savedCard>[];

type Card = (typeof MEERAS_CARDS)[number];

/** What the payment gateway keeps, by customer's id. */
export const newSavedCards = () => new Map<string, readonly Card[]>([[MEERA.id, MEERAS_CARDS]]);

export const savedCards: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  const cardsById = shared(newSavedCards);

  api.get('/wallet/list-cards', customers.only, (c) => {
    const { id, juspayCustomerId } = c.get('customer');
    if (c.req.query('customerId') !== juspayCustomerId) return refuse(c, 403, 'These are not your cards.');
    return ok(c, { cards: cardsById.get(id) ?? [] });
  });

  api.post('/wallet/delete-card', customers.only, record, (c) => {
    const { id } = c.get('customer');
    const cards = cardsById.get(id) ?? [];
    const kept = cards.filter(({ card_token }) => card_token !== c.req.valid('json').cardtoken);
    if (kept.length === cards.length) return refuse(c, 404, 'We could not find this card.', { deleted: false });
    cardsById.set(id, kept);
    return ok(c, { deleted: true });
  });
};
