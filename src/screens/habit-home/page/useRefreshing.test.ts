/*
 * Pulls once on a rendered hook, with a toast host that collects whatever it is told to show.
 */
import { act, renderHook } from '@testing-library/react-native';

import { type IToast, mountToastHost } from '@/core/toast';

import { useRefreshing } from './useRefreshing';

test('a pull that fails says so', async () => {
  const toasts: IToast[] = [];
  mountToastHost({ show: (shown) => void toasts.push(shown) });
  // The reload resolves with an error here, it doesn't reject.
  const { result } = await renderHook(() => useRefreshing(async () => new Error('503')));
  await act(async () => result.current[1]());
  expect(toasts).toMatchObject([{ text1: expect.stringMatching(/^We couldn’t refresh this page/) }]);
});
