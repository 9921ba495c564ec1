import type { Feature } from '../site.ts';
import { deletion } from './account/deletion.ts';
import { orderHistory } from './account/orderHistory.ts';
import { profile } from './account/profile.ts';
import { support } from './account/support.ts';
import { user } from './account/user.ts';
import { walletPages } from './account/walletPages.ts';
import { customerPages } from './account/web-site/customerPages.ts';
import { messagesPage } from './account/web-site/messagesPage.ts';
import { readingPages } from './account/web-site/readingPages.ts';

const PARTS: readonly Feature[] = [
  support,
  orderHistory,
  customerPages,
  readingPages,
  messagesPage,
  user,
  profile,
  deletion,
  walletPages,
];

export const account: Feature = (site) => PARTS.forEach((serve) => serve(site));
