import { deepEqual, ok } from 'node:assert/strict';

import { journey } from '../journey.ts';
import { addToCart } from '../longPage.ts';

journey('a change of the cart redraws only the widgets that show it', async ({ open, page, tap }) => {
  await open('ZV', '/gallery');
  await tap('200 widgets');
  const drawn = await addToCart(page);
  ok(drawn.includes('RESTOCK 5'), 'Another card that shows the cart has missed its change.');
  deepEqual(
    drawn.filter((name) => !name.startsWith('RESTOCK')),
    [],
  );
});
