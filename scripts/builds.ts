import { join } from 'node:path';

import type { Brand } from '../backend/data/brands.ts';
import type { Run } from './tools.ts';
import { run, temporaryFolder } from './tools.ts';

/** Whether the phones' bundles can be made. Byte code would take most of the time and prove nothing more. */
export const bundleForPhones = (): Promise<Run> =>
  run('expo', ['export', '-p', 'android', '-p', 'ios', '--no-bytecode', '--output-dir', temporaryFolder()]);

/** Builds the browser app of each brand; the answer is their folders. */
export async function buildForBrowser(brands: readonly Brand[]): Promise<Map<Brand, string>> {
  const home = temporaryFolder();
  const build = async (brand: Brand): Promise<[Brand, string]> => {
    const folder = join(home, brand);
    const settings = { EXPO_PUBLIC_BRAND: brand, EXPO_PUBLIC_GALLERY: '1', EXPO_PUBLIC_KEEP_CONSOLE: '1' };
    const { isOk, output } = await run('expo', ['export', '-p', 'web', '--output-dir', folder], settings);
    if (!isOk) throw new Error(`The browser app of ${brand} can't be built.\n${output}`);
    return [brand, folder];
  };
  // The first one fills the cache for the others.
  const [first, ...others] = brands;
  if (!first) return new Map();
  return new Map([await build(first), ...(await Promise.all(others.map(build)))]);
}
