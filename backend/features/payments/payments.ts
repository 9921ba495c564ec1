import type { Feature } from '../../site.ts';
import { gatewayLists } from './gatewayLists.ts';
import { linking } from './linking.ts';
import { orders } from './orders.ts';
import { preferredPayments } from './preferredPayments.ts';
import { thankYou } from './thankYou.ts';

const PARTS: readonly Feature[] = [orders, gatewayLists, linking, preferredPayments, thankYou];

export const payments: Feature = (site) => PARTS.forEach((serve) => serve(site));
