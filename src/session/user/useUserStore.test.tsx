/*
 * Saves a changed name through the hook, once against an accepting answer and once against a
 * refusal with HTTP 200, and checks that the record and the error flag follow the answer.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { QueryProvider } from '@testing/queryClient';

import { useUserStore } from '.';

test.each([
  [
    'accepted',
    { isError: false, data: { id: 7, firstName: 'Anna', lastName: null } },
    { id: '7', firstName: 'Anna', lastName: '' },
  ],
  ['refused with HTTP 200', { isError: true, data: { firstName: 'Anna' } }, { id: '', firstName: '' }],
])('changed details that are %s', async (_, answer, user) => {
  connectCore({
    clientDomain: 'https://api.example/',
    fetch: async () => Response.json(answer),
  });
  const { result } = await renderHook(useUserStore, { wrapper: QueryProvider });
  const [, { updateUserDetails, resetUser }] = result.current;
  // The store outlives a case, so without this the second would start with the first one's name.
  await act(resetUser);
  await act(() => updateUserDetails({ firstName: 'Anna' }));
  await waitFor(() => expect(result.current[0].isUserDetailsUpdating).toBe(false));
  expect(result.current[0]).toMatchObject({ user, isUserDetailsUpdatingError: answer.isError });
});
