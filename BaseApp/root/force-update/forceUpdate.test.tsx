/*
 * Feeds configurations into the app-config store and checks whether the gate shows its children or
 * the update screen, which label the button bears and which address it opens. `Linking` is spied
 * on, so no address is really opened.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';

import { type IAppConfig, useAppConfigStore } from '@/config/appConfig';
import { useAppLaunchStore } from '@/navigation/state';

import { ForceUpdateHoc } from '.';

const { setAppConfig } = useAppConfigStore.getState();
const data = { title: 'We are better than ever!', label: 'Update App' };
const draw = () =>
  render(
    <ForceUpdateHoc>
      <Text>The app</Text>
    </ForceUpdateHoc>,
  );

test('a later configuration closes the app and opens it again', async () => {
  await draw();
  expect(screen.getByText('The app')).toBeTruthy();
  expect(useAppLaunchStore.getState().showRootAppShell).toBe(true);

  await act(() => setAppConfig({ forceUpdate: { shouldForceUpdate: true, data } }));
  expect(screen.queryByText('The app')).toBeNull();
  expect(screen.getByText('We are better than ever!')).toBeTruthy();
  // The update screen lifts the launch shell itself when it mounts, as no navigator is there to do
  // it.
  expect(useAppLaunchStore.getState().showRootAppShell).toBe(false);

  // A missing `shouldForceUpdate` is not strictly true, so the children return although the texts
  // are still there.
  await act(() => setAppConfig({ forceUpdate: { data } }));
  expect(screen.getByText('The app')).toBeTruthy();
});

test('the way to the store is there when the back end names no label', async () => {
  setAppConfig({ forceUpdate: { shouldForceUpdate: true, data: { title: data.title } } });
  await draw();
  expect(screen.getByRole('button', { name: 'Update App' })).toBeTruthy();
});

// The address in `data` wins, then the platform's store address, then the built-in one. These rows
// run as iOS, so a `playStoreUrl` alone is passed over, and an empty string counts as no address.
test.each<[string, IAppConfig['forceUpdate'], boolean, string[]]>([
  ['the store', { iosStoreUrl: 'https://apps.example.com' }, true, ['https://apps.example.com']],
  [
    'an address of its own',
    { iosStoreUrl: 'https://a.example', data: { url: 'https://b.example' } },
    true,
    ['https://b.example'],
  ],
  ['the built-in page without an address', { playStoreUrl: 'https://a.example' }, true, ['https://apps.apple.com/']],
  ['the built-in page with an empty one', { iosStoreUrl: '' }, true, ['https://apps.apple.com/']],
  ['nothing that the phone can’t open', { iosStoreUrl: 'itms:1' }, false, []],
])('the button opens %s', async (_, forceUpdate, canOpen, opened) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(canOpen);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  // The spy may still hold the calls of the row before.
  openURL.mockClear();
  // `data` is merged last, or a row with its own `url` would lose the title and label.
  setAppConfig({ forceUpdate: { shouldForceUpdate: true, ...forceUpdate, data: { ...data, ...forceUpdate?.data } } });
  await draw();
  await fireEvent.press(screen.getByText('Update App'));
  expect(openURL.mock.calls.flat()).toEqual(opened);
});
