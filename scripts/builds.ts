import type { Brand } from '../backend/data/brands.ts';
import { checkKitsInBundle, DUMMY_KEYS } from './kits/checks.ts';
import type { Phone } from './kits/table.ts';
import type { Run } from './tools.ts';
import { run, temporaryFolder } from './tools.ts';

/** Byte code and minifying would take most of the time and prove nothing more. The source map tells what is inside. */
async function bundle(phones: Phone[], settings: Record<string, string>): Promise<Run> {
  const folder = temporaryFolder();
  const options = ['--no-bytecode', '--no-minify', '--source-maps', '--output-dir', folder];
  const result = await run('expo', ['export', ...phones.flatMap((phone) => ['-p', phone]), ...options], settings);
  if (result.isOk) for (const phone of phones) checkKitsInBundle(folder, phone, settings);
  return result;
}

/** Whether the phones' bundles can be made with every kit. Without keys one phone will do, from the cache of the first. */
export async function bundleForPhones(): Promise<Run> {
  const keyed = await bundle(['android', 'ios'], DUMMY_KEYS);
  return keyed.isOk ? bundle(['android'], {}) : keyed;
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
