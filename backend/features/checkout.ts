import type { Feature } from '../site.ts';
import { coupons } from './checkout/coupons.ts';
import { eligibility } from './checkout/eligibility.ts';
import { paymentPage } from './checkout/paymentPage.ts';
import { savedCards } from './checkout/savedCards.ts';

const PARTS: readonly Feature[] = [coupons, eligibility, paymentPage, savedCards];

export const checkout: Feature = (site) => PARTS.forEach((serve) => serve(site));
