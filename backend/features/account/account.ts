import type { Feature } from '../../site.ts';
import { deletion } from './deletion.ts';
import { orderHistory } from './orderHistory.ts';
import { profile } from './profile.ts';
import { support } from './support.ts';
import { user } from './user.ts';
import { walletPages } from './walletPages.ts';
import { customerPages } from './web-site/customerPages.ts';
import { messagesPage } from './web-site/messagesPage.ts';
import { readingPages } from './web-site/readingPages.ts';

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
