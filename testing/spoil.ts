import { render, type RenderOptions, screen } from '@testing-library/react-native';
import { isFunction, isPlainObject, omitBy } from 'es-toolkit';
import { cloneElement, type ReactElement } from 'react';

import { misfitsOfHostViews } from './hostViews';
import { layOut } from './layOut';

/** What a page may send in the place of anything. */
export const WRONG = [null, true, -7, 'text', '2', ['text'], { text: { text: 'text' } }];

/**
 * Copies of `value`, each with one bit of it, at whatever depth, in place of which `wrong` stands. What the items of a
 * list have in common is spoilt in the first that has it.
 */
export function spoil(value: unknown, wrong: unknown, path = '', done = new Set<string>()): unknown[] {
  const isList = Array.isArray(value);
  const parts = isList || isPlainObject(value) ? Object.entries(value as object) : [];
  const copies = parts.flatMap(([key, part]) =>
    spoil(part, wrong, `${path}/${isList ? '' : key}`, done).map((bad) =>
      isList ? value.with(Number(key), bad) : { ...(value as object), [key]: bad },
    ),
  );
  if (done.has(path)) return copies;
  done.add(path);
  return [wrong, ...copies];
}

interface Options extends Pick<RenderOptions, 'wrapper'> {
  /** Waits for, or opens, what the view shows only later. */
  settle?: () => Promise<unknown>;
  /** For a view that only reports. */
  drawsNothing?: boolean;
}

/**
 * Draws `sample` once for each way to spoil one bit of its properties, and tells what threw and what a native view
 * would refuse: `expect(await faultsWhenSpoilt(<Card … />)).toEqual([])`. Only the fields that it has are tried.
 */
export async function faultsWhenSpoilt(
  sample: ReactElement<object>,
  { wrapper, settle, drawsNothing = false }: Options = {},
): Promise<string[]> {
  const faults = new Set<string>();
  async function draw(view: ReactElement) {
    try {
      const { unmount } = await render(view, { wrapper });
      await layOut();
      await settle?.();
      if (view === sample && !screen.root && !drawsNothing) faults.add('The sample itself draws nothing.');
      for (const misfit of misfitsOfHostViews()) faults.add(misfit);
      await unmount();
    } catch (error) {
      faults.add(error instanceof Error ? (error.stack ?? error.message).split('\n', 2).join() : String(error));
    }
  }

  await draw(sample);
  // What code hands in is no back end's to spoil.
  const sent = omitBy({ ...sample.props }, isFunction);
  for (const wrong of WRONG) {
    for (const props of spoil(sent, wrong).slice(1)) await draw(cloneElement(sample, props as object));
  }
  return [...faults];
}
