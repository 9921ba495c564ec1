import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { propertiesOf, takeEvents } from '@testing/events';
import { QueryProvider } from '@testing/queryClient';
import { Text } from 'react-native';

import { useAppActions } from '@/actions';
import { mountToastHost } from '@/core/toast';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { AppUtilitiesProvider } from '@/stores/app-utilities';
import { readSyncedContacts } from '@/stores/synced-contacts';
import { EVENT_MAP } from '@/utils/analytics';
import { PersonalizedCardOne } from '@/widgets/common/PersonalizedCards';
import { installWidgets } from '@/widgets/widgetTable';

import { ContactSync } from './ContactSync';
import { ContactSyncLoaderScreen } from './ContactSyncLoader';

jest.mock('@/actions', () => ({ ...jest.requireActual('@/actions'), useAppActions: jest.fn() }));
const handleAppActions = jest.fn();
jest.mocked(useAppActions).mockReturnValue({ handleAppActions } as never);

const fetch = jest.fn<Promise<Response>, [RequestInfo | URL, RequestInit?]>();
const answerWith = (data: object, status = 200) =>
  fetch.mockImplementation(async () => Response.json({ isError: status > 200, data }, { status }));
const lastRequest = () => new Request(...fetch.mock.lastCall!);

const toasts: string[] = [];
mountToastHost({ show: ({ text1 }) => void toasts.push(text1) });

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
const Start = () => null;

beforeEach(async () => {
  jest.clearAllMocks();
  toasts.length = 0;
  connectCore({ fetch });
  await render(
    <QueryProvider>
      <AppUtilitiesProvider>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="Start" component={Start} />
            <Stack.Screen name="Loader" component={ContactSyncLoaderScreen} />
            <Stack.Screen name="Result" component={ContactSync} />
          </Stack.Navigator>
        </NavigationContainer>
      </AppUtilitiesProvider>
    </QueryProvider>,
  );
});

const place = () => navigation.getCurrentRoute()?.name;
const go = (name: string, params?: object) => act(() => navigation.navigate(name, params));

const isBackAtStart = () => waitFor(() => expect(place()).toBe('Start'));

const farah = { id: '2', displayName: 'Farah', phoneNumber: '+91 98765' };
const sync = () => go('Loader', { contactList: [farah], source: 'Cart' });

test('the contacts are compared once, and the answer says where to go on', async () => {
  const actions = [{ action: 'APP_NAV', actionData: { path: 'Result' } }, { action: 'SOUND' }];
  answerWith({ contacts: [{ ...farah, exists: true }], numberOfContacts: 1, actions });
  handleAppActions.mockImplementationOnce(() => navigation.navigate('Result'));
  await sync();
  await waitFor(() => expect(place()).toBe('Result'));
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(await new Request(...fetch.mock.calls[0]!).json()).toEqual({
    contacts: [{ ...farah, phoneNumber: '9198765' }],
  });
  expect(handleAppActions).toHaveBeenCalledWith([
    { action: 'APP_NAV', actionData: { path: 'Result', previousScreen: 'Cart' } },
    { action: 'SOUND', actionData: { previousScreen: 'Cart' } },
  ]);
  expect(await readSyncedContacts()).toMatchObject({ contacts: [{ displayName: 'Farah' }], numberOfContacts: 1 });

  await act(() => navigation.goBack());
  expect(place()).toBe('Start');
});

test.each([
  ['an answer that leads nowhere', 200, []],
  ['a failure', 500, ['We couldn’t compare your contacts. Please try again.']],
])('after %s the customer is back where the sync began', async (_, status, texts) => {
  answerWith({}, status);
  await sync();
  await isBackAtStart();
  expect(toasts).toEqual(texts);
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('of the contacts nothing gets into events and logs', async () => {
  answerWith({}, 500);
  await sync();
  await isBackAtStart();
  const errorMessage = 'Request failed with status code 500';
  expect((await takeEvents()).map(([, data]) => data)).toEqual([
    { action: 'error in sync', errorMessage, source: 'Cart' },
  ]);
  expect(crashReporter.reports().at(-1)).toMatchObject({ message: errorMessage });
  expect(JSON.stringify(crashReporter.reports())).not.toMatch(/Farah|98765/);
});

test('who has gone back meanwhile stays there', async () => {
  const { promise, resolve } = Promise.withResolvers<Response>();
  fetch.mockImplementation(async () => (await promise).clone());
  await go('Result');
  await sync();
  expect(screen.queryByRole('button')).toBeNull();
  await act(() => navigation.goBack());
  await act(async () => resolve(Response.json({ data: { actions: [{ action: 'APP_NAV' }] } })));
  expect(place()).toBe('Result');
  expect(handleAppActions).not.toHaveBeenCalled();
});

test('a result page that can’t be had says so, and can be tried again', async () => {
  answerWith({}, 500);
  await go('Result');
  const tryAgain = await screen.findByText('Try again');
  answerWith({ pageData: { widgets: [], footer: { label: 'Go on' } } });
  await fireEvent.press(tryAgain);
  expect(await screen.findByText('Go on')).toBeVisible();
});

test('the result page gives its widgets their data in either form, and ends on a button', async () => {
  const Own = ({ title }: { title?: string }) => <Text>{title ?? 'Without data'}</Text>;
  const Record = ({ widgetData }: { widgetData?: { list?: number } }) => <Text>{`list ${widgetData?.list}`}</Text>;
  installWidgets({ OWN: () => Own, RECORD: () => Record });
  const actions = [{ action: 'APP_NAV' }];
  answerWith({
    pageData: {
      widgets: [{ type: 'OWN', id: 'a' }, null, { type: 'RECORD', id: 'b' }, { type: 'OWN', id: 'c' }, { type: 'OWN' }],
      widgetData: { a: { data: { title: 'Hello' } }, b: { data: { list: 1 } }, c: null },
      footer: { label: 'Go on', actions },
    },
  });
  await go('Result', { previousScreen: 'Cart & more' });
  await fireEvent.press(await screen.findByText('Go on'));
  expect(screen.getAllByText(/Hello|data|list/).map(({ props }) => props.children)).toEqual([
    'Hello',
    'list 1',
    'Without data',
  ]);
  expect(new URL(lastRequest().url).searchParams.get('sourceScreen')).toBe('Cart & more');
  expect(handleAppActions).toHaveBeenCalledWith(actions);
  expect((await takeEvents()).at(-1)?.[1]).toEqual({ ScreenName: 'ContactList', Label: 'Go on' });
});

test('its widgets report as on the home page', async () => {
  installWidgets({ PERSONALIZED_CARD_ONE: () => PersonalizedCardOne });
  answerWith({
    pageData: {
      widgets: [{ type: 'PERSONALIZED_CARD_ONE', id: 'a' }],
      widgetData: { a: { data: { state: { title: 'For you', from: 'Card' } } } },
    },
  });
  await go('Result');
  await screen.findByText('For you');
  expect(await propertiesOf(EVENT_MAP.RECOMMENDEDATIONS_VIEWED)).toMatchObject([{ Page: 'home' }]);
});
