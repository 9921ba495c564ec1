import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CardPage, holdCalls } from '@testing/cardPage';
import { installCatalogue } from '@testing/catalogue';
import { faultsWhenSpoilt } from '@testing/spoil';

import type { ICtaPress } from '@/widgets/actions';
import { WidgetColumn } from '@/widgets/runtime';

import { RestockProductList } from '.';
import type { IRestockContext } from './RestockProduct';

jest.mock('@/session/api');
const restockClicked = jest.fn<void, [ICtaPress]>();
beforeEach(() => jest.clearAllMocks());

const addOil = {
  action: 'ADD_TO_CART',
  actionData: { product: { sku: 'oil' } },
  analyticsData: { eventName: 'Restocked' },
};
const LIST = [
  { ...addOil, buttonText: 'Add oil', successText: 'Oil added' },
  { action: 'ENDPOINT', buttonText: 'Remind me', successText: 'We will' },
];

type UnderWay = Partial<IRestockContext>;
const ADDING_OIL: UnderWay = { isCartUpdating: true, updatingMultipleItemIds: ['oil'] };
const ADDING_SOAP: UnderWay = { isCartUpdating: true, updatingMultipleItemIds: ['soap'] };

async function openList() {
  const list = (dynamicState?: UnderWay) => (
    <RestockProductList list={LIST} actions={{ restockClicked }} dynamicState={dynamicState} />
  );
  const { rerender } = await render(list());
  return {
    /** The page tells what it has under way. */
    tell: (dynamicState?: UnderWay) => rerender(list(dynamicState)),
    press: (text: string) => fireEvent.press(screen.getByText(text)),
  };
}
const busyButtons = () => screen.queryAllByRole('button', { busy: true });

test('a product that the cart has taken in can’t be added again', async () => {
  const { press, tell } = await openList();
  await press('Add oil');
  expect(restockClicked.mock.lastCall![0]).toMatchObject({ onClickEventData: addOil });
  await tell(ADDING_OIL);
  expect(busyButtons()).toHaveLength(1);

  await act(() => restockClicked.mock.lastCall![0].callBack?.({ action: 'ADD_TO_CART' }));
  await tell();
  await press('Oil added');
  expect(restockClicked).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Remind me')).toBeVisible();
});

test('a product that the cart has refused can be added again', async () => {
  const { press, tell } = await openList();
  await press('Add oil');
  await tell(ADDING_OIL);
  expect(busyButtons()).toHaveLength(1);
  await tell();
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

test('while the cart takes in another product nothing is added', async () => {
  const { press, tell } = await openList();
  await tell(ADDING_SOAP);
  await press('Add oil');
  expect(restockClicked).not.toHaveBeenCalled();
  expect(busyButtons()).toHaveLength(0);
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
