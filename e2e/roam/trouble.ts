import { isPlainObject } from 'es-toolkit';

import type { Backend } from '../../backend/app.ts';
import { FAULT_KINDS } from '../../backend/faults.ts';
import { createDice, type Dice } from './dice.ts';

export const MODES = ['sound', 'failing', 'spoilt'] as const;
export type Mode = (typeof MODES)[number];

const WRONG = [
  undefined,
  undefined,
  null,
  null,
  true,
  -7,
  0,
  '',
  'text',
  '2',
  [],
  ['text'],
  { text: { text: 'text' } },
];

/** What the app asks for as data, unlike its scripts, pictures and animations. */
export const isApi = (path: string): boolean => /^\/(portal|cdn|so|chat)\//.test(path) && !/\.(svg|pdf)$/.test(path);

/** A copy in which this share of all fields is dropped, nulled or retyped; `note` is told each. */
export function spoil(value: unknown, dice: Dice, share: number, note: (change: string) => void, path = ''): unknown {
  if (path && dice.chance(share)) {
    const wrong = dice.pick(WRONG);
    note(`${path}=${JSON.stringify(wrong)}`);
    return wrong;
  }
  const inner = (part: unknown, key: string | number) => spoil(part, dice, share, note, `${path}/${key}`);
  if (Array.isArray(value)) return value.map(inner);
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, inner(part, key)]));
}

/** It ends the login, and a guest has few things that could stand otherwise than their screens say. */
const oftenness = (kind: (typeof FAULT_KINDS)[number]) => (kind === 'unauthorised' ? 0.1 : 1);

interface Options {
  mode: Mode;
  seed: number;
  log: (line: string) => void;
  /** Requests that are answered soundly in every mode. */
  isSpared: (path: string) => boolean;
}

/** Makes a back end fail, or spoil its answers. What a request meets doesn't depend on which other one came first. Returns what ends it. */
export function makeTrouble(backend: Backend, { mode, seed, log, isSpared }: Options): () => void {
  let isOver = false;
  const { fetch } = backend;
  const counts = new Map<string, number>();

  backend.fetch = async (request, env) => {
    const { pathname: path } = new URL(request.url);
    if (isOver || !isApi(path) || isSpared(path)) return fetch(request, env);
    const name = `${request.method} ${path}`;
    counts.set(name, (counts.get(name) ?? 0) + 1);
    const dice = createDice(seed, name, counts.get(name)!);

    const kind = mode === 'failing' && dice.chance(0.25) ? dice.pick(FAULT_KINDS, oftenness) : undefined;
    if (kind) {
      log(`${name}: ${kind}`);
      backend.faults.set({ path: '/*', kind, times: 1, delay: 1200 });
    }
    const answer = await fetch(request, env);

    const isJson = answer.headers.get('content-type')?.includes('json');
    if (mode !== 'spoilt' || !isJson || dice.chance(0.3)) return answer;
    const changes: string[] = [];
    const body = spoil(await answer.json(), dice, dice.pick([0.01, 0.04, 0.15]), (change) => changes.push(change));
    if (changes.length > 0) log(`${name}: ${changes.join(' ')}`);
    const headers = new Headers(answer.headers);
    headers.delete('content-length');
    return Response.json(body, { status: answer.status, headers });
  };
  return () => {
    isOver = true;
    backend.faults.clear();
  };
}

/** Runs in the page. An answer that never comes would hold a run for a minute. */
export function shortenTimeouts(): void {
  const timeout = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout')!;
  Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
    ...timeout,
    set(milliseconds: number) {
      timeout.set!.call(this, Math.min(milliseconds, 2500));
    },
  });
}
