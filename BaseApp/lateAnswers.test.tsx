import { fireEvent, screen } from '@testing-library/react-native';
import { standInAnswering } from '@testing/answering';
import { layOut } from '@testing/layOut';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { MEERA } from '../backend/data/people.ts';

const CALL = { action: 'ENDPOINT', actionData: { endpointType: 'POST', endpointUrl: 'page/card-action' } };
const OPEN = { action: 'APP_NAV', actionData: { path: 'Cart' } };
const ADD = { action: 'ADD_TO_CART', actionData: { product: { sku: 'ZV1001' }, shouldNavigateToScreen: true } };

const home = standInAnswering({
  'page/home': [
    { type: 'RESTOCK_PRODUCT', data: { props: { buttonText: 'Add and see the cart', ...ADD } } },
    {
      type: 'COACH_CARD_CAROUSEL',
      data: { props: { data: { apiConfig: { url: 'coach/cards' } }, dynamicState: { disableFetch: false } } },
    },
  ],
  'coach/cards': {
    coachCards: [{ id: 'coach', footer: { cta: { label: 'Tell the coach', firstAction: CALL, secondAction: OPEN } } }],
  },
});

test.each([
  ['Add and see the cart', 'Home', '/portal/cart/V2'],
  ['Tell the coach', 'Home', '/portal/page/card-action'],
  ['Order again', 'MyProfileOrder', '/portal/cart/ZV100198/reorder'],
])('"%s" opens nothing over the page that the customer has gone on to', async (button, page, path) => {
  const app = await mountApp({ customer: MEERA, standIn: home });
  await openScreen(page);
  await app.pass(500);
  await layOut(360, 700);
  home.faults.set({ path, method: 'POST', kind: 'slow', delay: 2000, times: 1 });
  await fireEvent.press((await screen.findAllByText(button))[0]!);
  await app.until(() => expect(home.requests.map((request) => request.path)).toContain(path));
  await openScreen('Search');
  await app.pass(5000);
  expect(app.route()?.name).toBe('Search');
});
