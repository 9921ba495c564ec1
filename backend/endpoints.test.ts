import { API_URL } from '@/config/apiUrl';

import { createBackend, UNANSWERED } from './app.ts';

// Node's types are kept out of the app's project.
const { readdirSync, readFileSync } = jest.requireActual<{
  readdirSync: (folder: string, options: { recursive: true }) => string[];
  readFileSync: (file: string, encoding: 'utf8') => string;
}>('node:fs');

type Name = keyof typeof API_URL;

/** Their callers add one more step to the path. */
const OPEN_ENDED: readonly Name[] = ['LAZYPAY_LINKING', 'LAZYPAY_AUTHENTICATION'];

function namesInUse(): Set<Name> {
  const sources = ['src', 'BaseApp'].flatMap((folder) =>
    readdirSync(folder, { recursive: true })
      .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
      .map((file) => readFileSync(`${folder}/${file}`, 'utf8')),
  );
  return new Set(sources.flatMap((source) => source.match(/(?<=\bAPI_URL\.)\w+/g) ?? []) as Name[]);
}

function addressOf(name: Name): string {
  const entry = API_URL[name];
  // Some take a text, some a record.
  const sample = Object.assign(Object('1'), { id: '1', orderId: '1' });
  const address = typeof entry === 'string' ? entry : (entry as (sample: unknown) => string)(sample);
  return OPEN_ENDED.includes(name) ? `${address}/1` : address.replace(/\/$/, '/1');
}

test('the stand-in has a route for every endpoint that the app calls', async () => {
  const log = jest.fn<void, [string]>();
  const backend = createBackend({ brand: 'ZV', log });
  async function isAnswered(address: string): Promise<boolean> {
    for (const method of ['POST', 'GET', 'PUT', 'PATCH', 'DELETE']) {
      log.mockClear();
      await backend.fetch(new Request(address, { method }));
      if (!log.mock.calls.some(([line]) => line.startsWith(UNANSWERED))) return true;
    }
    return false;
  }

  const names = namesInUse();
  const unanswered: Name[] = [];
  for (const name of names) if (!(await isAnswered(addressOf(name)))) unanswered.push(name);
  expect(unanswered).toEqual([]);
  expect(names.size).toBeGreaterThan(90);
});
