import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { createPhone } from '@testing/phone';

import { navigationRef } from '@/core/navigation/navigationRef';
import { EVENT_MAP } from '@/utils/analytics';

import { MEERA, TARA } from '../../../../backend/data/people.ts';
import { CancelOrderBS } from './cancellation/CancelOrderBS';
import { OrderDetailsRow } from './OrderDetailsRow';

/**
 * Orders of the default customer, each in another state. WAITING goes straight to the choice of a
 * reason, CONFIRMED first has to get past 'Cancel anyway', and REFUNDED offers refund details and
 * another order.
 */
const [CONFIRMED, WAITING, SHIPPED, REFUNDED] = ['ZV100251', 'ZV100248', 'ZV100245', 'ZV100163'];
const LIST = '/portal/order';
const START = '/portal/order/cancel-order-details/';
const CANCEL = '/portal/order/v2/cancelOrder';
const FAILURE = 'Something went wrong Please try again';
const CANCELLED = 'Your order is cancelled.';
const TOO_LATE = 'This order can no longer be cancelled.';

/**
 * Set by arrive or by the test itself. The helpers below read it, so they work only after that.
 */
let app: MountedApp;

/**
 * If the page is already open, navigating only changes its params. That is how { refetch: true }
 * reaches a list that is on the screen.
 */
async function openOrders(params?: object): Promise<void> {
  await act(async () => navigationRef.navigate('MyProfileOrder', params));
  await app.pass(1000);
}

async function arrive(customer = MEERA): Promise<void> {
  app = await mountApp({ customer });
  await openOrders();
}

/**
 * Several cards can carry the same label, and getByText throws when it finds more than one match.
 * The orderId narrows the search to one card.
 */
async function tap(text: string, orderId?: string): Promise<void> {
  await fireEvent.press((orderId ? within(screen.getByTestId(`order-${orderId}`)) : screen).getByText(text));
  await app.pass(1000);
}

/**
 * The real request is still made and has its effect; only its answer is replaced. The path may
 * match anywhere in the address, so LIST also catches the cancellation calls, whose paths begin
 * with it.
 */
function answerWith(path: string, body: object): void {
  // Taken before the replacement below, which would otherwise call itself without end.
  const { fetch } = app.standIn;
  app.standIn.fetch = async (input, init) => {
    const real = await fetch(input, init);
    return input instanceof Request && input.url.includes(path) ? Response.json(body) : real;
  };
}

/**
 * Compares the whole path, so the requests of a cancellation don't count as requests for the list.
 */
const asked = (path: string) => app.standIn.requests.filter((request) => request.path === path);

async function reachConfirmation(): Promise<void> {
  await tap('Cancel order', WAITING);
  await tap('I found a better price');
  await tap('Continue');
}

/**
 * Logs in as the same customer elsewhere, so that the order is already cancelled when the app
 * under test sends its own request.
 */
async function cancelOnAnotherPhone(): Promise<void> {
  const phone = createPhone(app.standIn);
  await phone.logIn(MEERA.phoneNumber);
  await phone.ask('POST', 'order/v2/cancelOrder', { orderNo: WAITING, refundTo: 'confirm' });
}

test('a guest is sent to the login, and nothing is asked', async () => {
  app = await mountApp();
  await openOrders();
  expect([app.stack().at(-1), asked(LIST)]).toEqual(['Auth', []]);
});

test('only an answer without orders says that there are none', async () => {
  await arrive(TARA);
  expect(screen.getByText('No orders placed yet!')).toBeOnTheScreen();
  // A failure whose data holds no orders could be taken for an empty list. The page has to offer
  // another try instead.
  answerWith(LIST, { isError: true, data: {} });
  await openOrders({ refetch: true });
  expect(screen.getByText('Try again')).toBeOnTheScreen();
  expect(screen.queryByText('No orders placed yet!')).toBeNull();
});

test('a list that is asked for anew gives way, also to its failure', async () => {
  await arrive();
  app.standIn.faults.set({ path: LIST, kind: 'silent' });
  await openOrders({ refetch: true });
  const isListed = () => screen.queryByTestId(`order-${WAITING}`) !== null;
  // The old list must be gone while the new one loads, not just covered.
  expect([screen.queryByLabelText('Loading') !== null, isListed()]).toEqual([true, false]);
  await app.pass(90_000);
  // One request for the first load and one for the reload. The failure must not bring the old list
  // back.
  expect([asked(LIST).length, isListed()]).toEqual([2, false]);
  app.standIn.faults.clear();
  await tap('Try again');
  expect(isListed()).toBe(true);
});

test.each([
  ['2026-01-05T12:00:00', '5 Jan 2026'],
  ['soon', ''],
])('an order of "%s" shows the date "%s"', async (timestamp, date) => {
  // Rendered without the app, as the row needs only its props. The date is found through its
  // title, which is also its testID.
  await render(<OrderDetailsRow orderId="1" paymentMode="" timestamp={timestamp} />);
  expect(screen.getByTestId(/^Order placed on/)).toHaveTextContent(date);
});

test('the steps of a cancellation are reported, and its result reloads the list once', async () => {
  await arrive();
  // Takes away the events of the start, so that the comparison below sees those of the
  // cancellation alone.
  await takeEvents();
  // Keeping the first order has to end its cancellation, or isCancellingOne would stop the card of
  // the second from starting one.
  await tap('Cancel order', SHIPPED);
  await tap('Keep order');
  await tap('Cancel order', CONFIRMED);
  await tap('Cancel anyway');
  await tap('I ordered by mistake');
  await tap('Continue');
  await tap('Refund to bank');
  // 'Refund to bank' appears as 'source' in the event and as refundTo in the request. Nothing was
  // typed, which the event reports as '-'.
  const confirmed = {
    orderNo: CONFIRMED,
    Reason: 'I ordered by mistake',
    Comment: '-',
    refundSource: 'source',
    paymentMethod: 'Paid online',
  };
  expect(await takeEvents()).toEqual([
    [EVENT_MAP.CANCEL_ORDER_CLICK, { orderNo: SHIPPED }],
    [EVENT_MAP.CANCEL_ORDER_VIEWED_SHIPPED, { orderNo: SHIPPED }],
    [EVENT_MAP.CANCEL_ORDER_CLICKED_WALLET_POINTS, { orderNo: SHIPPED, optionClicked: 'Retain Points' }],
    [EVENT_MAP.CANCEL_ORDER_CLICK, { orderNo: CONFIRMED }],
    [EVENT_MAP.CANCEL_ORDER_VIEWED_WALLET_POINTS, { orderNo: CONFIRMED }],
    [EVENT_MAP.CANCEL_ORDER_CLICKED_WALLET_POINTS, { orderNo: CONFIRMED, optionClicked: 'Lose Points' }],
    [EVENT_MAP.CANCELLATION_REASON_VIEWED, { orderNo: CONFIRMED }],
    [EVENT_MAP.CANCEL_ORDER_CONFIRMED, confirmed],
  ]);
  expect(asked(CANCEL)[0]?.body).toEqual({ orderNo: CONFIRMED, refundTo: 'source', note: 'I ordered by mistake' });

  // The list was loaded on arrival and once more as the result closed. A third request would mean
  // that two places react to the same result.
  await tap('Keep shopping');
  expect([asked(LIST).length, app.route()?.name]).toEqual([2, 'Home']);
});

test('"Other" needs words, which another reason throws away', async () => {
  await arrive();
  await tap('Cancel order', WAITING);
  // Looked up anew for each check, so that it reflects the latest render.
  const button = () => screen.getByTestId('confirmCancellation');
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Comments'), text);
  expect(button()).toBeDisabled();
  await tap('Other');
  // Blanks alone are not a comment.
  await type('  ');
  expect(button()).toBeDisabled();
  await type('Too dear');
  expect(button()).toBeEnabled();
  // Passing through another reason has to drop 'Too dear'. If it were kept, the button would be
  // enabled as soon as 'Other' is chosen again.
  await tap('I ordered by mistake');
  await tap('Other');
  expect(button()).toBeDisabled();
});

// The error flag outweighs details that came with it, and an answer without responseTransformation
// counts as a failure. An empty responseTransformation is enough to reach the confirmation.
test.each([
  [{ isError: true, data: { responseTransformation: {} } }, FAILURE],
  [{ data: {} }, FAILURE],
  [{ data: { responseTransformation: {} } }, 'Yes, cancel'],
])('a start that is answered with %j shows "%s"', async (answer, shown) => {
  await arrive();
  answerWith(START, answer);
  await tap('Cancel order', WAITING);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

test('two presses within one frame start one cancellation', async () => {
  await arrive();
  await takeEvents();
  const button = within(screen.getByTestId(`order-${WAITING}`)).getByText('Cancel order');
  // Both presses happen before the next render, so a guard that relied on rendered state would let
  // the second one through.
  await act(() => Promise.all([fireEvent.press(button), fireEvent.press(button)]));
  await app.until(() => screen.getByText('I found a better price'));
  expect(asked(START + WAITING)).toHaveLength(1);
  expect(await takeEvents()).toEqual([[EVENT_MAP.CANCEL_ORDER_CLICK, { orderNo: WAITING }]]);
});

test('while one cancellation loads, a press on another order starts none', async () => {
  await arrive();
  await takeEvents();
  // The details take five seconds and each tap lets one go by, so the second press falls into the
  // loading. The pass afterwards goes beyond its end, where a late start would still show up as an
  // event.
  app.standIn.faults.set({ path: `${START}*`, kind: 'slow', delay: 5000 });
  await tap('Cancel order', WAITING);
  await tap('Cancel order', SHIPPED);
  await app.pass(5000);
  expect(await takeEvents()).toEqual([[EVENT_MAP.CANCEL_ORDER_CLICK, { orderNo: WAITING }]]);
});

test.each([
  ['Cancel order', WAITING, `${START}*`],
  ['Order again', REFUNDED, `/portal/cart/${REFUNDED}/reorder`],
])('"%s" shows on its own card that it is under way', async (label, orderId, path) => {
  await arrive();
  app.standIn.faults.set({ path, kind: 'slow', delay: 5000 });
  await tap(label, orderId);
  const busy = () => screen.queryAllByRole('button', { busy: true }).length;
  const card = within(screen.getByTestId(`order-${orderId}`));
  // Checks the button on this card and the count on the whole screen, so a second busy button
  // elsewhere would fail the test.
  expect([card.queryByRole('button', { name: label, busy: true }) !== null, busy()]).toEqual([true, 1]);
  await app.pass(6000);
  expect(busy()).toBe(0);
});

test('an order that went into the cart once more without an answer opens it too', async () => {
  await arrive();
  // The order reaches the cart although the answer is lost, so the app has to find that out and
  // not report a failure.
  app.standIn.faults.set({ path: `/portal/cart/${REFUNDED}/reorder`, kind: 'lost' });
  await tap('Order again', REFUNDED);
  expect(app.route()?.name).toBe('Cart');
});

test('details that come after a reload open nothing', async () => {
  await arrive();
  // The answer comes after the reload, which has reset the cancellation by then. Details that
  // opened a sheet now would belong to a cancellation that no longer exists.
  app.standIn.faults.set({ path: `${START}*`, kind: 'slow', delay: 5000 });
  await tap('Cancel order', WAITING);
  await openOrders({ refetch: true });
  await app.pass(5000);
  expect(screen.queryByTestId('modal')).toBeNull();
});

// A 'lost' request takes effect without an answer, while 'dropped' and 'silent' leave the order as
// it was. 'too late' finds it cancelled already. The sheet closes only after a success, so that
// the customer can try again or read on.
test.each([
  { fault: 'lost', told: [CANCELLED], isSheetOpen: false, status: /^Cancelled/ },
  { fault: 'dropped', told: [FAILURE], isSheetOpen: true, status: /^Awaiting/ },
  { fault: 'silent', told: [FAILURE], isSheetOpen: true, status: /^Awaiting/ },
  { fault: 'too late', told: [TOO_LATE], isSheetOpen: true, status: /^Cancelled/ },
] as const)(
  'after a cancellation that is $fault the list tells what became of the order',
  async ({ fault, told, isSheetOpen, status }) => {
    await arrive();
    await reachConfirmation();
    if (fault === 'too late') await cancelOnAnotherPhone();
    else app.standIn.faults.set({ path: CANCEL, kind: fault });
    // The list is silenced too, so that it can't tell what became of the order and the failure has
    // to be shown.
    if (fault === 'silent') app.standIn.faults.set({ path: LIST, kind: fault });
    await tap('Yes, cancel');
    // The longest time of a call, and a short look at the list.
    if (fault === 'silent') await app.pass(71_000);
    // Comparing the whole list proves that the expected toast is there and that neither of the
    // other two is.
    const toasts = [TOO_LATE, FAILURE, CANCELLED].filter((text) => screen.queryByText(text));
    expect(toasts).toEqual(told);
    expect(screen.queryAllByText('Yes, cancel').length).toBe(isSheetOpen ? 1 : 0);
    // An open sheet hides the list from ordinary queries, so the card is looked for among hidden
    // elements as well.
    expect(screen.getByTestId(`order-${WAITING}`, { includeHiddenElements: true })).toHaveTextContent(status);
  },
);

test.each([{}, { data: {}, message: 'It is gone.' }])(
  'a cancellation answered with %j reloads the list at once',
  async (answer) => {
    await arrive();
    await reachConfirmation();
    answerWith(CANCEL, { status: true, ...answer });
    await tap('Yes, cancel');
    // A message is shown when the answer brings one. Without it, the usual words must not appear
    // in its place.
    expect(screen.queryAllByText(/^(It is gone|Your order is cancelled)\.$/)).toHaveLength('message' in answer ? 1 : 0);
    await app.until(() => expect(screen.getByTestId(`order-${WAITING}`)).toHaveTextContent(/^Cancelled/));
  },
);

test('the list that the customer has come back to learns of a cancellation that began before', async () => {
  await arrive();
  await reachConfirmation();
  app.standIn.faults.set({ path: CANCEL, kind: 'slow', delay: 4000 });
  await tap('Yes, cancel');
  await act(async () => navigationRef.goBack());
  await openOrders();
  // Two of the four seconds are over here, one through tap and one through openOrders, so the
  // request is still running. The next pass goes beyond its end.
  expect(screen.getByTestId(`order-${WAITING}`)).toHaveTextContent(/^Awaiting/);
  await app.pass(4000);
  expect(screen.getByTestId(`order-${WAITING}`)).toHaveTextContent(/^Cancelled/);
});

test('a cancellation whose sheet was closed is still on its way, and its end is told', async () => {
  await arrive();
  await reachConfirmation();
  app.standIn.faults.set({ path: CANCEL, kind: 'slow', delay: 25_000 });
  await tap('Yes, cancel');
  // With the second from tap, eleven of the 25 seconds are over: long enough for the notice, but
  // well before the answer.
  await app.pass(10_000);
  expect(screen.getByText(/taking longer than usual/)).toBeOnTheScreen();
  await fireEvent(screen.getByTestId('modal'), 'requestClose');
  await tap('Cancel order', WAITING);
  expect(screen.getByText(/still on its way/)).toBeOnTheScreen();
  await app.pass(20_000);
  // The second press sent no request of its own, and the end is told once although the sheet was
  // closed.
  expect([asked(CANCEL).length, screen.queryAllByText('Order cancelled').length]).toEqual([1, 1]);
});

test('who comes back from a page above finds the list as it was', async () => {
  await arrive();
  await act(async () => navigationRef.navigate('Cart'));
  await app.pass(1000);
  await act(async () => navigationRef.goBack());
  await app.pass(2000);
  // The one request is that of the arrival. Regaining the focus must not reload the list.
  expect(asked(LIST)).toHaveLength(1);
});

test('a sheet needs nothing but its record, and a button without an action cancels', async () => {
  const handleCancelOrder = jest.fn();
  const sheet = { visible: true, orderId: '7', handleCancelOrder };
  await render(<CancelOrderBS {...sheet} cancellation={{ title: '' }} />);
  expect(screen.getByRole('heading')).toHaveTextContent('Cancel Order');
  await screen.rerender(<CancelOrderBS {...sheet} cancellation={{ ctaButtons: [{ label: 'Go on' }] }} />);
  await fireEvent.press(screen.getByText('Go on'));
  // The button brought only a label, so 'confirm' is what the sheet falls back to, together with
  // its own orderId.
  expect(handleCancelOrder).toHaveBeenCalledWith({ buttonAction: 'confirm', orderId: '7' });
});

test('an order that cannot be cancelled tells of its refund', async () => {
  await arrive();
  await tap('Refund details', REFUNDED);
  expect(screen.getByText(/has gone back to your bank/)).toBeOnTheScreen();
  await tap('Got it');
  // Unlike the result of a cancellation, closing refund details asks for no new list.
  expect([screen.queryByTestId('modal'), asked(LIST).length]).toEqual([null, 1]);
});
