import type { Feature } from '../../site.ts';
import { cashOnDelivery } from './cashOnDelivery.ts';
import { coupons } from './coupons.ts';
import { eligibility } from './eligibility.ts';
import { paymentPage } from './paymentPage.ts';
import { rewards } from './rewards.ts';
import { savedCards } from './savedCards.ts';

const PARTS: readonly Feature[] = [cashOnDelivery, coupons, eligibility, paymentPage, rewards, savedCards];

export const checkout: Feature = (site) => PARTS.forEach((serve) => serve(site));
