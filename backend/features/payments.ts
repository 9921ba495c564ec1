import type { Feature } from '../site.ts';
import { gatewayLists } from './payments/gatewayLists.ts';
import { linking } from './payments/linking.ts';
import { orders } from './payments/orders.ts';
import { preferredPayments } from './payments/preferredPayments.ts';
import { thankYou } from './payments/thankYou.ts';

const PARTS: readonly Feature[] = [orders, gatewayLists, linking, preferredPayments, thankYou];

export const payments: Feature = (site) => PARTS.forEach((serve) => serve(site));
