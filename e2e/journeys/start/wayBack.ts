import { equal } from 'node:assert/strict';

import { inChat } from '../../chatting.ts';
import { journey } from '../../journey.ts';
import { watchBodies } from '../../requests.ts';

journey('way back: from the second of two products to the search, and on to the first', async (customer) => {
  const { goTo, open, page, see, tap } = customer;
  await open('ZV');
  await goTo('ProductPage', { urlKey: 'onion-shampoo' });
  await see('Comes in a plain parcel');
  await tap('400 ml');
  await page.getByText('₹599').filter({ visible: true }).first().waitFor();

  await tap('Search');
  await page.getByRole('searchbox').fill('ketoconazole');
  await tap('Ketoconazole Anti-Dandruff Shampoo');
  await page.getByText('₹299').filter({ visible: true }).first().waitFor();
  await tap('Back');
  await see('Search Results');
  await tap('Back');
  await see('Trending');
  await tap('Back');
  // The variant has changed its page in place.
  await page.getByText('₹599').filter({ visible: true }).first().waitFor();
  await tap('Back');
  await see('Good to see you');
});

journey('way back: a link to another form opens it, and the first one keeps its answers', async (customer) => {
  const { goTo, open, page, see, tap } = customer;
  const { hear, type } = await inChat(customer);
  const steps = watchBodies(page, '/v2/fetch-questions');
  await open('ZV');
  await goTo('UnifiedForm', { source: 'form' });
  await type('What is your name?', 'Arjun');
  await hear('How old are you?');

  await page.evaluate(() =>
    testBridge.openLink('zorvan://open?isGeneric=true&targetRoute=UnifiedForm&source=dav2&formType=da'),
  );
  await see('What would you like to talk about?');
  equal(await page.getByText('Arjun').filter({ visible: true }).count(), 0);
  await tap('Back');
  await see('Arjun');
  await type('How old are you?', '31');
  await see('What would you like help with today?');
  equal(steps.at(-1)!.source, 'form');
});
