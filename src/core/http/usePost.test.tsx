/*
 * Runs the hook against a `fetch` that records each posted body and answers with the current
 * `status`. Both variables live outside the tests and are not reset between them, so the order
 * counts: the first test needs an empty `posted` and a status of 200.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { QueryProvider } from '@testing/queryClient';

import { usePost } from '.';

const posted: unknown[] = [];
let status = 200;

beforeEach(() => {
  connectCore({
    clientDomain: 'https://api.example/',
    fetch: async (input, init) => {
      posted.push(await new Request(input, init).json());
      return Response.json({ message: 'Saved' }, { status });
    },
  });
});

test('posts the given fields over its own and tells the caller, even when the screen is gone', async () => {
  const { result, unmount } = await renderHook(() => usePost({ url: 'user', source: 'screen', resend: false }), {
    wrapper: QueryProvider,
  });
  const onSuccess = jest.fn();
  await act(() => result.current.mutate({ source: 'button', id: 5 }, { onSuccess }));
  // The screen goes without waiting for the outcome. `onSuccess` is still called because `usePost`
  // hands it over among the mutation's variables, not as an option of the library's own `mutate`.
  await unmount();
  await waitFor(() => expect(onSuccess).toHaveBeenCalledWith({ message: 'Saved' }));
  expect(posted).toEqual([{ source: 'button', resend: false, id: 5 }]);
});

test('a failed call shows in its flags', async () => {
  status = 500;
  const { result } = await renderHook(() => usePost({ url: 'user' }), { wrapper: QueryProvider });
  await act(() => result.current.mutate());
  await waitFor(() => expect(result.current).toMatchObject({ isError: true, isLoading: false }));
});
