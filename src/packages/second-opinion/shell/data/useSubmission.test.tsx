/*
 * Drives `useSubmission` with a mocked call wrapped in `accepted`: the first answer resolves but
 * carries isError, the later ones hold data.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { QueryProvider } from '@testing/queryClient';

import { accepted } from './soClient';
import { useSubmission } from './useSubmission';

jest.mock('@/core/errors/logError');

test('a double press sends once, an answer with isError is a failure, and the next press sends again', async () => {
  const answer = jest
    .fn()
    .mockResolvedValueOnce({ isError: true, message: 'Too short' })
    .mockResolvedValue({ data: 1 });
  const onSuccess = jest.fn();
  const { result } = await renderHook(() => useSubmission((text: string) => accepted(answer(text)), onSuccess), {
    wrapper: QueryProvider,
  });
  // Both calls come before a new render, so `isPending` couldn't stop the second one; the ref has
  // to.
  await act(async () => ['first', 'second'].forEach(result.current[1].onSubmit));
  await waitFor(() => expect(result.current[0]).toMatchObject({ isError: true, error: { message: 'Too short' } }));
  expect(answer).toHaveBeenCalledTimes(1);

  await act(async () => result.current[1].onSubmit('third'));
  await waitFor(() => expect(result.current[0]).toMatchObject({ isError: false, isSuccess: true }));
  // One entry in all: the refused first press didn't reach `onSuccess`, and the third passed on
  // its whole answer.
  expect(onSuccess.mock.calls).toEqual([[{ data: 1 }]]);
});
