/*
 * Answers what the app asks after a session: the bill, the prescribed products, the feedback form
 * and the payment of what is still open. The routes run behind `only` and take their record from
 * askedFor, which throws a 404 before anything is built or changed. The GET routes just shape
 * data, while settle changes the wallet and the shared record, so that later bills and the lock on
 * the prescription files follow from it.
 */
import type { Sent } from '@/core/shape';
import type { feedbackModal } from '@/packages/second-opinion/shell/data/consultationFeedback';
import type { consultSummary, paymentSummary } from '@/packages/second-opinion/shell/data/consultationSummaries';

import { ok, refuse } from '../../../answers.ts';
import { newCustomers } from '../../../customers.ts';
import type { Product } from '../../../data/products.ts';
import { newWallets } from '../../../payments/wallets.ts';
import type { Feature } from '../../../site.ts';
import { type Consultation, consultationsOf, wantsFeedback } from './consultationRecords.ts';
import { prescribedProducts } from './prescriptions.ts';

/** In rupees, and part of every price. */
const PLATFORM_CHARGE = 20;

/**
 * With 199 paid and 400 open, the platform charge is 20 and the session charge 579, so the two add
 * up to paid plus open. The duration is in milliseconds: 0 before the start, and counted up to now
 * while the session has no end.
 */
function billOf({ paid, open, startedAt, endedAt = new Date() }: Consultation) {
  // A consultation that was refunded has cost nothing.
  const platformCharge = Math.min(PLATFORM_CHARGE, paid + open);
  return [
    {
      billed_amount: paid,
      pending_amount: open,
      platform_charge: platformCharge,
      session_charge: paid + open - platformCharge,
      billed_duration: startedAt ? +endedAt - +startedAt : 0,
    },
  ] satisfies Sent<typeof paymentSummary>;
}

/**
 * The cart action maps the urlKey of each product to a quantity of 1. Without products the map is
 * empty.
 */
const summaryOf = (products: readonly Product[], origin: string) =>
  ({
    products: products.map(({ title, category, family, usage, discountedPrice }) => ({
      name: title,
      image: `${origin}/images/products/${category}/${family}.svg`,
      instructions: usage,
      price: discountedPrice,
    })),
    action: {
      buttonText: 'Add All To Cart',
      label: 'Add All To Cart',
      action: 'APP_NAV',
      actionData: { path: 'ATCInterstitial', products: Object.fromEntries(products.map(({ urlKey }) => [urlKey, 1])) },
    },
  }) satisfies Sent<typeof consultSummary>;

function feedbackOf(consultation: Consultation, origin: string) {
  const complaint = {
    icon: `${origin}/images/icons/chat.svg`,
    suggestionTitle: 'What went wrong?',
    suggestions: ['Felt rushed', 'Poor connection', 'Advice was unclear', 'Waited too long'],
  };
  const praise = {
    icon: `${origin}/images/icons/thumbs-up.svg`,
    suggestionTitle: 'What did you like?',
    suggestions: ['Listened to me', 'Explained clearly', 'Answered quickly'],
  };
  // Ratings 1 to 3 share the complaint, 4 and 5 the praise. The spread comes first, so that a
  // later key wins: 3 replaces the shared suggestionTitle.
  return {
    showFeedback: wantsFeedback(consultation),
    ratings: [1, 2, 3, 4, 5],
    noFeedbackTitle: `How was your session with ${consultation.doctor.name}?`,
    ratingData: {
      1: { ...complaint, title: 'Very poor', defaultOther: true },
      2: { ...complaint, title: 'Poor' },
      3: { ...complaint, title: 'Okay', suggestionTitle: 'What could be better?' },
      4: { ...praise, title: 'Good' },
      5: { ...praise, title: 'Excellent' },
    },
    ctaText: 'Submit',
    thankYouText: 'Thank you for rating',
  } satisfies Sent<typeof feedbackModal>;
}

/** What follows a session: its bill, its products and the question how it was. */
export const consultationSummary: Feature = (site) => {
  const { brand, pages, shared } = site;
  const { only } = shared(newCustomers);
  const { askedFor } = consultationsOf(site);

  pages.get('/so/consultations/:id/payment-summary', only, (c) => ok(c, billOf(askedFor(c))));
  pages.get('/so/consultations/:id/summary', only, (c) =>
    ok(c, summaryOf(prescribedProducts(askedFor(c), brand), new URL(c.req.url).origin)),
  );
  pages.get('/so/consultations/:id/feedback', only, (c) => ok(c, feedbackOf(askedFor(c), new URL(c.req.url).origin)));

  pages.post('/so/consultations/:id/settle', only, (c) => {
    const consultation = askedFor(c);
    const { owner, paid, open } = consultation;
    if (owner.walletPoints < open) return refuse(c, 402, 'Your wallet holds too little to pay what is open.');
    // With 199 paid and 400 open the wallet loses 400, and the record then says 599 and 0. Nothing
    // is awaited between the check and the update, so two requests can't both pay the same open
    // amount.
    shared(newWallets).change(owner, -open);
    Object.assign(consultation, { paid: paid + open, open: 0 });
    return ok(c);
  });
};
