import { globSync } from 'node:fs';
import { join } from 'node:path';

import { once } from 'es-toolkit';

import type { Brand } from '../backend/data/brands.ts';
import { checkKitsInBundle, DUMMY_KEYS } from './kits/checks.ts';
import type { Phone } from './kits/table.ts';
import type { Run } from './tools.ts';
import { run, temporaryFolder } from './tools.ts';

const PHONES: Phone[] = ['android', 'ios'];

/** Byte code and minifying would take most of the time and prove nothing more. The source map tells what is inside. */
async function bundleForPhones(settings: Record<string, string>): Promise<Run & { folder: string }> {
  const folder = temporaryFolder();
  const options = ['--no-bytecode', '--no-minify', '--source-maps', '--output-dir', folder];
  const result = await run('expo', ['export', ...PHONES.flatMap((phone) => ['-p', phone]), ...options], settings);
  if (result.isOk) for (const phone of PHONES) checkKitsInBundle(folder, phone, settings);
  return { ...result, folder };
}

/** The phones' bundles, each made once. The one without any kit comes first, since most stories are told on it. */
export function phoneBundles() {
  const plain = once(() => bundleForPhones({ EXPO_PUBLIC_GALLERY: '1', EXPO_PUBLIC_KEEP_CONSOLE: '1' }));
  const withKits = once(async () => {
    await plain();
    return bundleForPhones(DUMMY_KEYS);
  });

  async function check(): Promise<Run> {
    const first = await plain();
    return first.isOk ? withKits() : first;
  }

  /** Where the bundle lies. Rejects with a `BuildError`. */
  async function find(phone: Phone, { hasKits = false } = {}): Promise<string> {
    const { isOk, output, folder } = await (hasKits ? withKits() : plain());
    if (!isOk) throw new BuildError(`The phones' bundles can't be made.\n${output}`);
    return join(folder, globSync(`_expo/static/js/${phone}/*.js`, { cwd: folder })[0]!);
  }

  return { check, find };
}

export class BuildError extends Error {}

/** The folder of a brand's browser app. Rejects with a `BuildError`. */
export type GetApp = (brand: Brand) => Promise<string>;

async function buildForBrowser(brand: Brand): Promise<string> {
  const folder = temporaryFolder();
  const settings = { EXPO_PUBLIC_BRAND: brand, EXPO_PUBLIC_GALLERY: '1', EXPO_PUBLIC_KEEP_CONSOLE: '1' };
  const { isOk, output } = await run('expo', ['export', '-p', 'web', '--output-dir', folder], settings);
  if (!isOk) throw new BuildError(`The browser app of ${brand} can't be built.\n${output}`);
  return folder;
}

/** Builds a brand's app once, when it is first asked for. */
export function browserApps(): GetApp {
  const apps = new Map<Brand, Promise<string>>();
  return (brand) => {
    // The first one fills the cache for the others.
    const [first = Promise.resolve('')] = apps.values();
    const app = apps.get(brand) ?? first.then(() => buildForBrowser(brand));
    apps.set(brand, app);
    return app;
  };
}
