import type { Brand } from '../backend/data/brands.ts';
import type { Run } from './tools.ts';
import { run, temporaryFolder } from './tools.ts';

/** Whether the phones' bundles can be made. Byte code would take most of the time and prove nothing more. */
export const bundleForPhones = (): Promise<Run> =>
  run('expo', ['export', '-p', 'android', '-p', 'ios', '--no-bytecode', '--output-dir', temporaryFolder()]);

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
