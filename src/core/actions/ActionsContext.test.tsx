import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { ActionsProvider, useActions } from '.';

test('the actions of the nearest provider, and harmless ones outside', async () => {
  const actions = { handleAppAction: jest.fn() };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ActionsProvider actions={actions}>{children}</ActionsProvider>
  );
  expect((await renderHook(useActions, { wrapper })).result.current).toBe(actions);

  const { result } = await renderHook(useActions);
  expect(() => result.current.handleAppAction({ action: 'APP_NAV' })).not.toThrow();
});

test('a provider without actions is a mistake that shows', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await expect(renderHook(useActions, { wrapper: ActionsProvider })).rejects.toThrow(
    'useActions must be used within a useActionsProvider',
  );
});
