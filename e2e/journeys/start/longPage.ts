import { deepEqual, ok } from 'node:assert/strict';

import { journey } from '../../journey.ts';
import { addToCart } from '../../longPage.ts';

journey('a change of the cart redraws only the widgets that rest meanwhile', async ({ open, page, tap }) => {
  await open('ZV', '/gallery');
  await tap('200 widgets');
  const { standing, drawn } = await addToCart(page);
  ok(standing.has('GOAL 2'), 'Nothing is known to have stood before the change.');
  // In a busy browser the list may only now draw further widgets for the first time.
  const kinds = drawn.filter((name) => standing.has(name)).map((name) => name.split(' ')[0]);
  deepEqual(new Set(kinds), new Set(['RESTOCK']));
});
