import { fireEvent, render, screen } from '@testing-library/react-native';
import { QueryProvider } from '@testing/queryClient';

import { fetchResource } from '@/core/http';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import { ProgressTrackerContainer } from '.';

jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), fetchResource: jest.fn() }));

const KEY = 'HABIT_ACCORDIAN';
const card = (id: string) => ({ type: 'UPCOMING_APPOINTMENT', details: { appointmentReference: id } });
const tracker = (orderId?: string) => (
  <ProgressTrackerContainer identifier="tracker" url="tracker?v=2" dynamicState={{ orderId }} />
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

beforeEach(() => ProtectedStorageAsync.clearAll());

test.each([
  ['nothing stored', '', { accordionOpenInitially: true }],
  ['an unreadable text stored', '{', { accordionOpenInitially: true }],
  ['left open', 'true', { accordionOpenInitially: false }],
  ['left closed, but without a header', 'false', { accordionOpenInitially: true, showAccordian: false }],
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

test('each order has its own cards', async () => {
  answerWith({ accordionOpenInitially: true });
  await render(tracker('ZV1'), { wrapper: QueryProvider });
  await screen.findByText('tracker?v=2&orderId=ZV1');
  await screen.rerender(tracker('A&b=#'));
  expect(await screen.findByText('tracker?v=2&orderId=A%26b%3D%23')).toBeOnTheScreen();
});
