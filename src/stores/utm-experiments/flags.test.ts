import { act, renderHook } from '@testing-library/react-native';

import { getFlag, useExperimentEnabled, useFlagsStore } from '.';

test('a flag tells all that the back end sent of it, and holds while no flags are known', async () => {
  const set = (flags: object) => act(() => useFlagsStore.getState().setFlags({ ...flags }));
  const { result } = await renderHook(() => useExperimentEnabled('SHEET'));
  const seen = [result.current.flagEnabled];
  for (const flags of [{ SHEET: { enable: true, group: 'b' } }, {}, { OTHER: { enable: true } }, { SHEET: 'on' }]) {
    await set(flags);
    seen.push(result.current.flagEnabled);
  }
  expect(seen).toEqual([false, true, true, false, false]);

  await set({ SHEET: { enable: true, group: 'b' } });
  expect([getFlag('SHEET'), getFlag('OTHER')]).toEqual([{ enable: true, group: 'b' }, { enable: false }]);
});
