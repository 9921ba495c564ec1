import { deepEqual, ok } from 'node:assert/strict';

import { journey } from '../../journey.ts';
import { addToCart } from '../../longPage.ts';

journey('a change of the cart redraws only the widget that shows it', async ({ open, page, tap }) => {
  await open('ZV', '/gallery');
  await tap('200 widgets');
  const { standing, drawn } = await addToCart(page);
  ok(standing.has('GOAL 2'), 'Nothing is known to have stood before the change.');
  // In a busy browser the list may only now draw further widgets for the first time.
  deepEqual(new Set(drawn.filter((name) => standing.has(name))), new Set(['RESTOCK 0']));
});
