import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import type { ReactNode } from 'react';

import { useUserStore } from '.';

const client = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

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
  const { result } = await renderHook(useUserStore, { wrapper });
  const [, { updateUserDetails, resetUser }] = result.current;
  await act(resetUser);
  await act(() => updateUserDetails({ firstName: 'Anna' }));
  await waitFor(() => expect(result.current[0].isUserDetailsUpdating).toBe(false));
  expect(result.current[0]).toMatchObject({ user, isUserDetailsUpdatingError: answer.isError });
});
