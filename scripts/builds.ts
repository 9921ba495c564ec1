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

/** The phones' bundles, with every kit and with none. Those without, on which the stories are told, come first. */
export function phoneBundles() {
  const plain = once(() =>
    bundleForPhones({ EXPO_PUBLIC_GALLERY: '1', EXPO_PUBLIC_KEEP_CONSOLE: '1', EXPO_PUBLIC_ENV: 'STAGING' }),
  );
  return {
    /** Whether all can be made. */
    async check(): Promise<Run> {
      const { isOk, output } = await plain();
      return isOk ? bundleForPhones(DUMMY_KEYS) : { isOk, output };
    },
    /** Finds the bundle of a platform. Rejects with a `BuildError`. */
    async open(): Promise<(phone: Phone) => string> {
      const { isOk, output, folder } = await plain();
      if (!isOk) throw new BuildError(`The phones' bundles can't be made.\n${output}`);
      return (phone) => join(folder, globSync(`_expo/static/js/${phone}/*.js`, { cwd: folder })[0]!);
    },
  };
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
