import { act, renderHook, waitFor } from '@testing-library/react-native';
import { QueryProvider } from '@testing/queryClient';

import { getQuestionsAnswered } from '../shell/data/questionLists';
import { useQuestionsAnswered } from './useQuestionsAnswered';

jest.mock('../shell/data/questionLists', () => ({ getQuestionsAnswered: jest.fn() }));

test('each page is asked for once, until an empty one', async () => {
  const ask = jest.mocked(getQuestionsAnswered);
  ask.mockImplementation(async (_, page) => ({ data: { qa: page < 3 ? [{ id: page, title: '' }] : [] } }));
  const { result } = await renderHook(() => useQuestionsAnswered(7), { wrapper: QueryProvider });
  await waitFor(async () => {
    await act(async () => [result.current.onLoadMore(), result.current.onLoadMore()]);
    expect(ask).toHaveBeenCalledWith(7, 3);
  });
  await waitFor(() => expect(result.current.pages).toHaveLength(3));
  expect(result.current.questions).toEqual([]);
  await act(async () => result.current.onLoadMore());
  expect(ask.mock.calls.map(([, page]) => page)).toEqual([1, 2, 3]);
});
