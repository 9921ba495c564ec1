/*
 * Checks that a kit which fails to open, or never answers, can't harm its callers.
 */
import { openKit } from '.';

afterEach(() => jest.useRealTimers());

test("a kit that can't be opened is tried once, takes no caller down, and answers with a failure", async () => {
  // The inner tell runs while the kit is still being opened. The attempt is already marked as
  // made, so it fails quietly and doesn't open again.
  const open = jest.fn((): object => {
    // As the error handler does, which hears of a failed import before the importer.
    kit.tell(jest.fn());
    throw new Error('Not linked');
  });
  const kit = openKit(open);
  kit.tell(jest.fn());
  await expect(kit.ask(jest.fn())).rejects.toThrow("can't be opened");
  expect(open).toHaveBeenCalledTimes(1);
});

test('a kit that never answers is given up', async () => {
  jest.useFakeTimers();
  const answer = openKit(() => ({}))
    .ask(() => new Promise(jest.fn()))
    .catch(() => 'given up');
  // Passes the limit of 20 seconds on the fake clock.
  await jest.runAllTimersAsync();
  expect(await answer).toBe('given up');
});
