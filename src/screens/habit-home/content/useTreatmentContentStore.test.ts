/*
 * Checks how the treatment content store reads back what an earlier run saved, by seeding the
 * storage and then loading a fresh copy of the store module.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * Has to equal the name the store saves under, or the seeded state isn't found.
 */
const KEY = 'treatment_content_store';

/** The store as a new run of the app finds it. */
async function afterRestart(state: object) {
  // Written before the module is loaded, because the store may start reading as soon as it is
  // created.
  await AsyncStorage.setItem(KEY, JSON.stringify({ state, version: 0 }));
  let store!: typeof import('./useTreatmentContentStore');
  // An isolated module would otherwise load its own copy of the storage and miss the seeded entry.
  jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
  jest.isolateModules(() => void (store = require('./useTreatmentContentStore')));
  return store;
}

test('of what is stored only fitting lists come back', async () => {
  const { useTreatmentContentStore: store } = await afterRestart({
    watchedVideoIds: ['a', null],
    openProductAccordions: 4,
  });
  await store.persist.rehydrate();
  // The null is dropped from an otherwise good list, while 4 is no list and gives way to an empty
  // one.
  expect(store.getState()).toMatchObject({ watchedVideoIds: ['a'], openProductAccordions: [], _hasHydrated: true });
});

test('a customer who leaves while the store is still reading leaves nothing in it', async () => {
  const { forgetTreatmentContent, useTreatmentContentStore: store } = await afterRestart({ watchedVideoIds: ['a'] });
  const isRead = new Promise<unknown>((resolve) => store.persist.onFinishHydration(resolve));
  // No await stands between registering the listener and this call, so the reading can't finish in
  // between.
  forgetTreatmentContent();
  await isRead;
  // Checks the saved copy as well as the memory, since the late read could bring 'a' back in
  // either.
  expect(JSON.parse((await AsyncStorage.getItem(KEY))!).state.watchedVideoIds).toEqual([]);
  expect(store.getState().watchedVideoIds).toEqual([]);
});
