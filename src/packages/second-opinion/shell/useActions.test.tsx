import { renderHook } from '@testing-library/react-native';

import { analytics } from '@/core/http';

import { GO_BACK, useActions, useActionsWhileFocused } from './useActions';

const mockAction = jest.fn();
const mockIsFocused = jest.fn();
jest.mock('@/core/http', () => ({ analytics: jest.fn() }));
jest.mock('@/core/coreContext', () => ({ useCoreContext: () => ({ genericAction: mockAction }) }));
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: mockIsFocused }) }));

const CTA = { label: 'Book', action: 'APP_NAV', actionData: { path: 'Cart' } };

beforeEach(() => jest.clearAllMocks());

test.each([
  ['no source', CTA, undefined, {}],
  ['a source', CTA, 'Question', { source: 'Question' }],
  ['a source of its own', { ...CTA, source: 'server' }, 'Question', { source: 'server' }],
])('a call to action with %s runs, and is reported', async (_, cta, source, reported) => {
  const { result } = await renderHook(useActions);
  result.current.genericCtaHandler(cta, source);
  expect(mockAction).toHaveBeenCalledWith({ actionName: 'APP_NAV', params: { path: 'Cart' } });
  expect(jest.mocked(analytics).mock.calls).toStrictEqual([
    ['CTA Action Clicked-SO (LUMO)', { state: 'Book', ...CTA, ...reported }],
  ]);
});

test('an event that fails is sent once more under its bare name', async () => {
  jest.mocked(analytics).mockImplementationOnce(() => {
    throw new Error('Refused');
  });
  const { result } = await renderHook(useActions);
  result.current.genericCtaHandler(CTA);
  expect(analytics).toHaveBeenLastCalledWith('CTA Action Clicked', expect.anything());
});

test('a late step asks for the focus when it runs, not when it was set up', async () => {
  mockIsFocused.mockReturnValue(true);
  const { genericActionHandler, genericCtaHandler } = (await renderHook(useActionsWhileFocused)).result.current;
  genericActionHandler(GO_BACK);
  mockIsFocused.mockReturnValue(false);
  genericActionHandler(GO_BACK);
  genericCtaHandler(CTA);
  expect(mockAction.mock.calls).toEqual([[GO_BACK]]);
});
