import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { QueryProvider } from '@testing/queryClient';
import { Linking } from 'react-native';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { readSyncedContacts, storeSyncedContacts } from '@/stores/synced-contacts';
import { DynamicColumn } from '@/widgets/runtime';

import { ContactSyncLazyList } from '.';

const person = (displayName: string, phoneNumber = '09000000011') => ({
  id: displayName,
  displayName,
  phoneNumber,
  customerSince: 'Since 2021',
  exists: true as const,
});

const fetch = jest.fn();
const answerWith = (data: object, status = 200) =>
  fetch.mockImplementation(async () => Response.json({ isError: status > 200, data }, { status }));

beforeEach(async () => {
  connectCore({ fetch });
  fetch.mockReset();
  await ProtectedStorageAsync.clearAll();
});

const list = {
  headerBannerConfig: { title: 'know us' },
  data: { apiConfig: { identifier: 'friends', url: 'user/friends' } },
  dynamicState: { disableFetch: false },
};

async function open(disableFetch?: boolean, url = 'user/friends') {
  const data = { apiConfig: { identifier: 'friends', url } };
  await render(
    <QueryProvider>
      <ContactSyncLazyList data={{ ...list, data, dynamicState: { disableFetch } }} />
    </QueryProvider>,
  );
}

test('the matches of the last sync show without a request', async () => {
  await storeSyncedContacts({ contacts: [person('Farah')], numberOfContacts: 3 });
  await open(false);
  expect(await screen.findByText('3 know us')).toBeVisible();
  expect(screen.getByText('Farah')).toBeVisible();
  expect(fetch).not.toHaveBeenCalled();
});

test.each([
  ['the list’s own fields', { data: list }],
  ['the list in a record', { data: { data: list } }],
])('a page that keeps its data apart sends %s', async (_, entry) => {
  answerWith({ contacts: [person('Farah')], numberOfContacts: 1 });
  await render(
    <NavigationContainer>
      <QueryProvider>
        <DynamicColumn
          widgets={[{ type: 'FRIENDS', id: 'friends' }]}
          widgetsData={{ friends: entry }}
          pageWidgets={{ FRIENDS: () => ContactSyncLazyList }}
          page={{ pageName: 'PDP' }}
        />
      </QueryProvider>
    </NavigationContainer>,
  );
  expect(await screen.findByText('1 know us')).toBeVisible();
});

test('without any the back end is asked, once the page allows it, and its answer kept', async () => {
  answerWith({ contacts: [person('Farah'), { ...person('Rohan'), exists: false }], numberOfContacts: 1 });
  await open();
  expect(screen.getByTestId('contacts-skeleton')).toBeVisible();
  expect(fetch).not.toHaveBeenCalled();

  await open(false);
  expect(await screen.findByText('Farah')).toBeVisible();
  expect(screen.queryByText('Rohan')).toBeNull();
  expect(await readSyncedContacts()).toEqual({ contacts: [person('Farah')], numberOfContacts: 1 });
});

test('an answer that comes after a sync does not take the place of its matches', async () => {
  const { promise, resolve } = Promise.withResolvers<Response>();
  fetch.mockReturnValue(promise);
  await open(false);
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  const matches = { contacts: [person('Farah')], numberOfContacts: 1 };
  await storeSyncedContacts(matches);
  resolve(Response.json({ data: { contacts: [], numberOfContacts: 0 } }));
  await waitFor(() => expect(screen.toJSON()).toBeNull());
  expect(await readSyncedContacts()).toEqual(matches);
});

test.each([
  ['finds nobody', { contacts: [], numberOfContacts: 0 }, 200],
  ['counts nobody', { contacts: [person('Farah')], numberOfContacts: 0 }, 200],
  ['fails', {}, 500],
  ['sends no record', [], 200],
])('when the back end %s, nothing is left on the page', async (_, data, status) => {
  answerWith(data, status);
  await open(false);
  await waitFor(() => expect(screen.toJSON()).toBeNull());
});

test('without an address no skeleton waits for contacts', async () => {
  await open(false, '');
  await waitFor(() => expect(screen.toJSON()).toBeNull());
});

test('a contact can be asked, and stays out of the logs when that fails', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('Could not open tel:+919000000011'));
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  await storeSyncedContacts({ contacts: [person('Farah')] });
  await open();
  await fireEvent.press(await screen.findByLabelText('Chat with Farah'));
  await fireEvent.press(screen.getByLabelText('Call Farah'));
  expect(openURL.mock.calls.flat()).toEqual(['https://wa.me/919000000011/', 'tel:+919000000011']);
  expect(crashReporter.reports()).toHaveLength(2);
  expect(JSON.stringify(crashReporter.reports())).not.toMatch(/Farah|9000000011/);
});
