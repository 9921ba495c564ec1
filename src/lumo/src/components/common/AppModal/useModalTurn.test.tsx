/*
 * Checks that modals under one `ModalTurnsProvider` are shown one after another. `FakeModal` draws
 * nothing; it publishes what the hook returns in the shared `turns` record, which `shown` and the
 * tests read back. The tests then hide or remove a modal and pass the turn on, either by calling
 * `onGone` or by running the fake timers.
 */
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Platform } from 'react-native';

import { ModalTurnsProvider } from './modalTurns';
import { useModalTurn } from './useModalTurn';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

type Turn = ReturnType<typeof useModalTurn>;
/**
 * Entries stay when a test ends, so the tests use names of their own.
 */
const turns: Record<string, Turn> = {};

function FakeModal({ name, visible = true }: { name: string; visible?: boolean }) {
  const turn = useModalTurn(visible);
  // Without a dependency list this runs after every render, so the record holds the latest turn.
  useEffect(() => {
    turns[name] = turn;
  });
  return null;
}

const shown = () => Object.keys(turns).filter((name) => turns[name]?.isShown);

test('the next modal opens when the one before has gone', async () => {
  const neighbours = (isFirstVisible: boolean) => (
    <ModalTurnsProvider>
      <FakeModal name="first" visible={isFirstVisible} />
      <FakeModal name="second" />
    </ModalTurnsProvider>
  );
  const { rerender } = await render(neighbours(true));
  expect(shown()).toEqual(['first']);
  await rerender(neighbours(false));
  expect(shown()).toEqual([]);
  // Though hidden, the first modal keeps its turn until it reports that it has gone.
  await act(() => turns.first?.onGone());
  expect(shown()).toEqual(['second']);
});

test('a modal that left with its screen, or before its turn, holds nobody up', async () => {
  const neighbours = (...names: string[]) => (
    <ModalTurnsProvider>
      {names.map((name) => (
        <FakeModal key={name} name={name} />
      ))}
    </ModalTurnsProvider>
  );
  const { rerender } = await render(neighbours('a', 'b', 'c'));
  await rerender(neighbours('a', 'c'));
  // `b` left while waiting and gave up its request at once; `a` was shown, so its turn is freed
  // only by the timer.
  await rerender(neighbours('c'));
  expect(turns.c?.isShown).toBe(false);
  await act(() => jest.runAllTimers());
  expect(turns.c?.isShown).toBe(true);
});

test.each([
  ['web', true],
  ['ios', false],
] as const)('on %s a modal that opens again on its way out shows at once: %s', async (platform, isShownAtOnce) => {
  jest.replaceProperty(Platform, 'OS', platform);
  const page = (isVisible: boolean) => (
    <ModalTurnsProvider>
      <FakeModal name="sheet" visible={isVisible} />
    </ModalTurnsProvider>
  );
  const { rerender } = await render(page(true));
  await rerender(page(false));
  await rerender(page(true));
  expect(turns.sheet?.isShown).toBe(isShownAtOnce);
  // On iOS this frees the old turn, which lets the request of the second opening through.
  await act(() => turns.sheet?.onGone());
  expect(turns.sheet?.isShown).toBe(true);
});
