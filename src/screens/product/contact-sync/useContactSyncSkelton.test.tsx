/*
 * Runs the hook inside a real navigator, because it fetches on focus and focus needs a screen. The
 * first answer holds a page; leaving and coming back brings a second, failing one, after which the
 * page must still be there.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import type { ReactNode } from 'react';

import { useContactSyncSkelton } from './useContactSyncSkelton';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<{ Other: undefined }>();
const Other = () => null;
const wrapper = ({ children }: { children?: ReactNode }) => (
  <NavigationContainer ref={navigation}>
    <Stack.Navigator>
      <Stack.Screen name="Page">{() => children}</Stack.Screen>
      <Stack.Screen name="Other" component={Other} />
    </Stack.Navigator>
  </NavigationContainer>
);

test('the page is fetched at each return to its screen, and outlasts a failure', async () => {
  const page = { widgets: [{ type: 'INFO_BANNER' }] };
  // The first call uses up the once-value. Later calls each build a new 404 response, as a
  // response body can be read only once.
  const fetch = jest
    .fn(async () => Response.json({ isError: true }, { status: 404 }))
    .mockResolvedValueOnce(Response.json({ data: page }));
  connectCore({ fetch });
  const { result } = await renderHook(() => useContactSyncSkelton('friends'), { wrapper });
  await waitFor(() => expect(result.current).toEqual({ page, isDone: true }));

  await act(() => navigation.navigate('Other'));
  await act(() => navigation.goBack());
  // This wait comes first because the result already equals the expected one before the second
  // fetch starts.
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
  await waitFor(() => expect(result.current).toEqual({ page, isDone: true }));
});
