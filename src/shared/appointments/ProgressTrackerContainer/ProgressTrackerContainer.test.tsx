import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { QueryProvider } from '@testing/queryClient';

import { fetchResource } from '@/core/http';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { WaitingPage } from '@/lumo/src/components/common/WaitingPage';

import { ProgressTrackerContainer } from '.';

jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), fetchResource: jest.fn() }));

const KEY = 'HABIT_ACCORDIAN';
const card = (id: string) => ({
  type: 'UPCOMING_APPOINTMENT',
  cta: { edit: true },
  details: { appointmentReference: id, rxCategories: ['skin', 'hair'] },
});
const onRxCategoryChange = jest.fn();
const tracker = (orderId?: string) => (
  <ProgressTrackerContainer
    identifier="tracker"
    url="tracker?v=2"
    dynamicState={{ orderId }}
    actions={{ bsActions: { onRxCategoryChange } }}
  />
);

function answerWith(staticData: object): void {
  jest.mocked(fetchResource).mockImplementation(async (url) => ({
    isError: false,
    message: '',
    errorCode: 200,
    status: true,
    data: { staticData: { accordianTitle: 'Progress', ...staticData }, cards: [card(url), 7] },
  }));
}

beforeEach(() => {
  onRxCategoryChange.mockClear();
  return ProtectedStorageAsync.clearAll();
});

test.each([
  ['left open', 'true', { accordionOpenInitially: false }],
  ['left closed, but without a header', 'false', { showAccordian: false }],
])('it is open with %s', async (_, stored, staticData) => {
  await ProtectedStorageAsync.setItem(KEY, stored);
  answerWith(staticData);
  await render(tracker(), { wrapper: QueryProvider });
  expect(await screen.findAllByTestId('actionCard')).toHaveLength(1);
});

test('left closed it stays closed, until its header is pressed', async () => {
  await ProtectedStorageAsync.setItem(KEY, 'false');
  answerWith({ accordionOpenInitially: true });
  await render(tracker(), { wrapper: QueryProvider });
  await fireEvent.press(await screen.findByRole('button', { name: 'Progress', expanded: false }));
  await screen.findByTestId('actionCard');
  expect(await ProtectedStorageAsync.getItem(KEY)).toBe('true');
});

const page = (isWaiting: boolean) => (
  <WaitingPage isWaiting={isWaiting} skeleton={null}>
    {tracker()}
  </WaitingPage>
);

test.each([
  ['has gone', <></>],
  ['waits behind a skeleton', page(true)],
])(
  'with nothing stored late data leaves it closed, but opens it when a page that %s shows again',
  async (_, meanwhile) => {
    await ProtectedStorageAsync.setItem(KEY, '{');
    answerWith({ accordionOpenInitially: true });
    await render(page(false), { wrapper: QueryProvider });
    await screen.findByRole('button', { name: 'Progress', expanded: false });
    await screen.rerender(meanwhile);
    await screen.rerender(page(false));
    expect(screen.getByTestId('actionCard')).toBeOnTheScreen();
  },
);

test('a failed fetch takes it away, whatever there was before', async () => {
  answerWith({ showAccordian: false });
  await render(tracker(), { wrapper: QueryProvider });
  await screen.findByTestId('actionCard');
  await screen.rerender(<></>);
  jest.mocked(fetchResource).mockRejectedValue(new Error('Down'));
  await screen.rerender(tracker());
  await waitFor(() => expect(screen.queryByTestId('actionCard')).toBeNull());
});

test('the booking sheet is told the category of the first appointment that can be moved', async () => {
  answerWith({});
  await render(tracker(), { wrapper: QueryProvider });
  await screen.findByText('Progress');
  expect(onRxCategoryChange.mock.calls).toEqual([[undefined], ['skin']]);
});

test('each order has its own cards', async () => {
  answerWith({ showAccordian: false });
  await render(tracker('ZV1'), { wrapper: QueryProvider });
  await screen.findByText('tracker?v=2&orderId=ZV1');
  await screen.rerender(tracker('A&b=#'));
  expect(await screen.findByText('tracker?v=2&orderId=A%26b%3D%23')).toBeOnTheScreen();
});
