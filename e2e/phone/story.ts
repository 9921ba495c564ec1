import { globSync } from 'node:fs';
import { join } from 'node:path';

import type { Brand } from '../../backend/data/brands.ts';
import type { PhoneCustomer } from './customer.ts';
import type { Circumstances, Platform } from './modules/types.ts';

interface Options extends Circumstances {
  /** On both, unless told otherwise. */
  platforms?: readonly Platform[];
  brand?: Brand;
  /** Runs the app with every outside service's kit, and without the short cuts `goTo`, `logIn` and `logOut`. */
  hasKits?: boolean;
  /** The calls of native modules that are never answered. Narrow it down to find the one that does harm. */
  silent?: RegExp;
}

export interface Story extends Options {
  name: string;
  brand: Brand;
  tell: (customer: PhoneCustomer) => Promise<void>;
}

const STORIES: Story[] = [];

/** What a customer does on a phone of their own. */
export function story(name: string, tell: Story['tell'], options: Options = {}): void {
  STORIES.push({ brand: 'ZV', ...options, name, tell });
}

/** The stories whose name holds all the words. */
export async function findStories(words: string[] = []): Promise<Story[]> {
  const folder = join(import.meta.dirname, 'stories');
  for (const file of globSync('*.ts', { cwd: folder }).toSorted()) await import(join(folder, file));
  return STORIES.filter(({ name }) => words.every((word) => name.toLowerCase().includes(word.toLowerCase())));
}
