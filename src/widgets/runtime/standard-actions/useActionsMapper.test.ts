/*
 * Calls the standard actions straight from the hook, without drawing a widget. Navigation and
 * haptics are mocked, while the cart request goes through the real HTTP core to a fetch given by
 * the test. Results are read from the recorded events, the request bodies and the calls of
 * `navigate`.
 */
import { useNavigation } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';

import { resetCustomer } from '@/session/customer';

import { useActionsMapper } from './useActionsMapper';

jest.mock('@react-navigation/native');
jest.mock('@/platform/haptics');

const navigate = jest.fn();
jest.mocked(useNavigation).mockReturnValue({ navigate });
// Else the app would go on asking what became of a change.
afterEach(resetCustomer);

test('a product is put into the cart, and the wish for it is recorded whatever becomes of it', async () => {
  const sent: string[] = [];
  connectCore({
    async fetch(input) {
      sent.push(await new Request(input).text());
      // The refusal makes the cart change fail, so the event below can't depend on its success.
      return Response.json({}, { status: 503 });
    },
  });
  const { result } = await renderHook(useActionsMapper);
  result.current.onAddToCart({ sku: 'serum-50' }, 'Home');
  // This waits a turn of the event loop, and the request body is looked at only afterwards.
  expect((await takeEvents())[0]).toMatchObject(['Add To Cart Clicked', { 'SKU Code': 'serum-50', source: 'Home' }]);
  expect(sent[0]).toContain('serum-50');
});

test('cards open the shop on their category, and articles by their address', async () => {
  const { result } = await renderHook(useActionsMapper);
  result.current.onCategoryCardClick('hair');
  expect(navigate).toHaveBeenLastCalledWith('Root', { screen: 'Shop', params: { category: 'hair' } });
  result.current.onReadMore('card 7', 'https://site.example/blog/oil');
  expect(navigate).toHaveBeenLastCalledWith('WebPage', { url: 'https://site.example/blog/oil' });
});
