import type { Feature } from '../site.ts';
import { cashOnDelivery } from './checkout/cashOnDelivery.ts';
import { coupons } from './checkout/coupons.ts';
import { eligibility } from './checkout/eligibility.ts';
import { paymentPage } from './checkout/paymentPage.ts';
import { rewards } from './checkout/rewards.ts';
import { savedCards } from './checkout/savedCards.ts';

const PARTS: readonly Feature[] = [cashOnDelivery, coupons, eligibility, paymentPage, rewards, savedCards];

export const checkout: Feature = (site) => PARTS.forEach((serve) => serve(site));
