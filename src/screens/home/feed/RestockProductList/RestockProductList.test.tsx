import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CardPage, holdCalls } from '@testing/cardPage';
import { installCatalogue } from '@testing/catalogue';
import { faultsWhenSpoilt } from '@testing/spoil';

import { resetCustomer } from '@/session/customer';
import { useCartStore } from '@/stores/cart';
import type { ICtaPress } from '@/widgets/actions';
import { WidgetColumn } from '@/widgets/runtime';

import { RestockProductList } from '.';

jest.mock('@/session/api');
const restockClicked = jest.fn<void, [ICtaPress]>();
beforeEach(() => jest.clearAllMocks());
// Else the app would go on asking what became of a call.
afterEach(resetCustomer);

const addOil = {
  action: 'ADD_TO_CART',
  actionData: { product: { sku: 'oil' } },
  analyticsData: { eventName: 'Restocked' },
};
const LIST = [
  { ...addOil, buttonText: 'Add oil', successText: 'Oil added' },
  { action: 'ENDPOINT', buttonText: 'Remind me', successText: 'We will' },
];

/** What is on its way into the cart. */
const takeIn = (...skus: string[]) =>
  act(() => useCartStore.setState({ isCartUpdating: skus.length > 0, itemsBeingUpdated: skus }));
const openList = () =>
  render(
    <CardPage
      draw={(_, context) => <RestockProductList list={LIST} dynamicState={context} actions={{ restockClicked }} />}
    />,
  );
const press = (text: string) => fireEvent.press(screen.getByText(text));
const busyButtons = () => screen.queryAllByRole('button', { busy: true });

test('a product that the cart has taken in can’t be added again', async () => {
  await openList();
  await press('Add oil');
  expect(restockClicked.mock.lastCall![0]).toMatchObject({ onClickEventData: addOil });
  await takeIn('oil');
  expect(busyButtons()).toHaveLength(1);

  await act(() => restockClicked.mock.lastCall![0].callBack?.({ action: 'ADD_TO_CART' }));
  await takeIn();
  await press('Oil added');
  expect(restockClicked).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Remind me')).toBeVisible();
});

test('a product that the cart has refused can be added again', async () => {
  await openList();
  await press('Add oil');
  await takeIn('oil');
  expect(busyButtons()).toHaveLength(1);
  await takeIn();
  expect(busyButtons()).toHaveLength(0);
  await press('Add oil');
  expect(restockClicked).toHaveBeenCalledTimes(2);
});

test('a call is sent once, and again after it has failed', async () => {
  const calls = holdCalls();
  await render(
    <CardPage draw={({ onCtaClick }) => <RestockProductList list={LIST} actions={{ restockClicked: onCtaClick }} />} />,
  );
  for (const sent of [1, 2]) {
    await fireEvent.press(screen.getByText('Remind me'));
    await fireEvent(screen.getByRole('button', { busy: true }), 'press');
    expect(calls.count()).toBe(sent);
    await calls.answer(sent === 1 ? undefined : { status: true });
  }
  expect(screen.getByText('We will')).toBeVisible();
});

const order = { titleSection: { title: 'Order 7' }, firstAction: { action: 'ENDPOINT' } };
test.each([
  ['RESTOCK', { list: LIST }],
  ['PROGRESS_TRACKER', { data: { ...order, footerSection: { button: { label: 'Remind me', isEnable: true } } } }],
])('%s works on a page that brings nothing for it', async (type, props) => {
  installCatalogue();
  const calls = holdCalls();
  const page = <WidgetColumn pageData={[{ type, data: { props } }]} />;
  await render(<NavigationContainer>{page}</NavigationContainer>);
  await fireEvent.press(screen.getByText('Remind me'));
  expect(calls.count()).toBe(1);
  await calls.answer({ status: true });
});

test.each([
  ['oil', 1],
  ['soap', 0],
])('while another card adds %s, a press adds nothing', async (sku, busy) => {
  await openList();
  await takeIn(sku);
  await press('Add oil');
  expect([restockClicked.mock.calls.length, busyButtons().length]).toEqual([0, busy]);
  await takeIn();
});

test('a card without words has its button all the same', async () => {
  await render(<RestockProductList list={[{ action: 'SHOP' }]} actions={{ restockClicked }} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(restockClicked).toHaveBeenCalledTimes(1);
});

test.each([
  [6, ' days left', '6 days left'],
  [0, 'Empty', 'Empty'],
  ['0', 'Empty', 'Empty'],
])('%j and %j read "%s"', async (timeLeft, timeContext, text) => {
  await render(<RestockProductList list={[{ title: 'Oil', timeLeft, timeContext }]} />);
  expect(screen.getByText(text)).toBeVisible();
});

test('it shows whatever a page sends', async () => {
  const image = 'https://images.example.com/a.png';
  const style = { margin: 1 };
  const list = (
    <RestockProductList
      title="Running low"
      config={{ titleStyles: style, progressBarContainer: style, productImage: style, buttonTextStyles: style }}
      list={[
        { ...addOil, id: '1', image, progressBar: { type: 'static', value: 9 }, timeLeft: '6', buttonText: 'Add' },
      ]}
    />
  );
  expect(await faultsWhenSpoilt(list)).toEqual([]);
});
