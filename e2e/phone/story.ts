import type { Brand } from '../../backend/data/brands.ts';
import type { PhoneCustomer } from './customer.ts';
import type { Platform } from './modules/types.ts';

interface Options {
  brand?: Brand;
  /** The link that opens the app, in the place of its icon. */
  link?: string;
  /** The calls of native modules that aren't answered the first time. Narrow it down to find the one that does harm. */
  silent?: RegExp;
  /** On both, unless told otherwise. */
  platforms?: readonly Platform[];
}

export interface Story extends Options {
  name: string;
  brand: Brand;
  platforms: readonly Platform[];
  tell: (customer: PhoneCustomer) => Promise<void>;
}

export const STORIES: Story[] = [];

/** Like a journey, on a phone of its own. Longer ones first: they are started in this order. */
export function story(name: string, tell: Story['tell'], options: Options = {}): void {
  STORIES.push({ brand: 'ZV', platforms: ['android', 'ios'], ...options, name, tell });
}
