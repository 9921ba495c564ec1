import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { AskedAt, nextMoment, useUntilNextAnswer } from '.';

test('a card knows better until an answer comes that was asked for later, be it the same again', async () => {
  let askedAt = nextMoment();
  const wrapper = ({ children }: { children: ReactNode }) => <AskedAt value={askedAt}>{children}</AskedAt>;
  const { result, rerender } = await renderHook(useUntilNextAnswer<string>, { initialProps: 'Add', wrapper });
  async function show(moment: number, sent: string): Promise<string> {
    askedAt = moment;
    await rerender(sent);
    return result.current[0];
  }
  const know = (text: string) => act(() => result.current[1](text));

  expect(await show(askedAt, 'Add it')).toBe('Add it');
  const late = nextMoment();
  await know('Added');
  expect(await show(late, 'Add')).toBe('Added');
  expect(await show(nextMoment(), 'Add')).toBe('Add');

  await know('Added');
  await act(() => result.current[1]((text) => `${text} again`));
  expect(result.current[0]).toBe('Added again');
});
