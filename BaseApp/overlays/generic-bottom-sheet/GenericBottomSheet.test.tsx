/*
 * Opens the generic sheet through its store, as any part of the app would, and checks what it
 * shows, when it stays shut and where its close button gets its picture. The sheet is rendered
 * once before each test and then reacts to the changes in the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useAppConfigStore } from '@/config/appConfig';
import { AppUtilitiesProvider } from '@/stores/app-utilities';
import { useGenericBottomSheetStore } from '@/stores/overlays';

import { GenericBottomSheet } from '.';

const mockOpenSettings = jest.fn(async () => undefined);
// The factory runs while the imports load, before `mockOpenSettings` has a value. The arrow
// function puts off reading it until the call.
jest.mock('@/platform/app', () => ({ openSettings: () => mockOpenSettings() }));

const open = (data: object | null) =>
  act(() => useGenericBottomSheetStore.getState().setBottomSheetEnable({ isEnable: true, data: data as null }));
const permission = (title: string) => ({ type: 'REQUEST_PERMISSION', data: { REQUEST_PERMISSION_TITLE: title } });
const offer = (title: string) => ({
  type: 'APP_LAUNCH_CONTACT_SYNC_BOTTOMSHEET',
  data: { infoCards: [{ header: { title } }] },
});

// The store outlives a test, so the data of the last one is cleared before the render.
beforeEach(async () => {
  useGenericBottomSheetStore.setState({ bottomSheetData: null });
  await render(
    <AppUtilitiesProvider>
      <GenericBottomSheet />
    </AppUtilitiesProvider>,
  );
});

// The second opener replaces the first instead of queueing behind it: after the close nothing is
// left to show. The same content can be opened again later.
test('the last to open it decides what it shows, until the customer closes it', async () => {
  await open(permission('Allow it'));
  await open(offer('Who else?'));
  expect(screen.queryByText('Allow it')).toBeNull();
  expect(screen.getByText('Who else?')).toBeVisible();
  await fireEvent.press(screen.getByTestId('backdrop'));
  expect(screen.queryByText('Who else?')).toBeNull();
  await open(permission('Allow it'));
  expect(screen.getByText('Allow it')).toBeVisible();
});

// `toString` is inherited by every plain object, and an array of one string turns into that string
// when used as a key. A bare lookup by type would find something for both.
test.each([[null], [{}], [{ type: 'request_permission' }], [{ type: 'toString' }], [{ type: ['REQUEST_PERMISSION'] }]])(
  'nothing opens for %j',
  async (data) => {
    await open(data);
    expect(screen.queryByTestId('modal')).toBeNull();
  },
);

// Without a picture from either source there is no close button. The configuration's picture
// appears in the open sheet, and the opener's own wins over it. The query part of the address is
// cut off before comparing.
test('the picture of the close button comes from the opener, else from the configuration', async () => {
  const picture = () => {
    const images = screen.getByLabelText('Close').queryAll(({ props }) => Boolean(props.source));
    return images[0]?.props.source[0].uri.split('?')[0];
  };
  await open(offer('Who else?'));
  expect(screen.queryByLabelText('Close')).toBeNull();
  await act(() => useAppConfigStore.getState().setAppConfig({ crossIcon: 'https://a.example/own.png' }));
  expect(picture()).toBe('https://a.example/own.png');
  await open({ ...offer('Who else?'), crossIcon: 'https://a.example/other.png' });
  expect(picture()).toBe('https://a.example/other.png');
});

// Without words from the opener the modal opens with no text at all, so no default wording is
// filled in.
test('who has refused for good is led to the settings, in the opener’s words alone', async () => {
  await open({ type: 'REQUEST_PERMISSION' });
  expect(screen.getByTestId('modal')).toHaveTextContent('');
  await open({ type: 'REQUEST_PERMISSION', data: { REQUEST_PERMISSION_CTA_LABEL: 'Settings' } });
  await fireEvent.press(screen.getByText('Settings'));
  expect(mockOpenSettings).toHaveBeenCalled();
  expect(screen.queryByTestId('modal')).toBeNull();
});
