import type { Feature } from '../site.ts';
import { user } from './account/user.ts';

const PARTS: readonly Feature[] = [user];

export const account: Feature = (site) => PARTS.forEach((serve) => serve(site));
