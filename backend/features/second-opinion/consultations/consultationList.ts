/*
 * Lists a customer's consultations in two groups and takes their ratings. Running ones get a bare
 * entry. Those that are over get a button and, if they were held, a rating, both derived from the
 * consultation's payment, prescription and status. A rating is written to the shared record, so
 * the next list shows it.
 */
import { partition } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { consultationList as listAnswer } from '@/packages/second-opinion/shell/data/consultationList';

import { ok, refuse } from '../../../answers.ts';
import { newCustomers } from '../../../customers.ts';
import { avatarOf } from '../../../data/experts.ts';
import { record } from '../../../requests.ts';
import type { Feature } from '../../../site.ts';
import {
  type Consultation,
  consultationsOf,
  isRunning,
  paymentSummaryCta,
  wantsFeedback,
} from './consultationRecords.ts';

const entryOf = ({ id, doctor, createdAt }: Consultation, origin: string) => ({
  id,
  doctor_name: doctor.name,
  doctor_img: avatarOf(doctor.name, origin),
  created_at: createdAt.toISOString(),
});

/** Declined or withdrawn: there is nothing to sum up or to rate. */
const calledOffEntryOf = (consultation: Consultation, origin: string) => ({
  ...entryOf(consultation, origin),
  ctaText: consultation.status === 'PATIENT_REJECTED' ? 'Withdrawn' : 'Declined and refunded',
  ctaAction: {
    label: 'View Details',
    action: 'APP_NAV',
    actionData: { path: 'SOPatientConsultation', consultationId: consultation.id, source: 'consultationList' },
  },
});

function heldEntryOf(consultation: Consultation, origin: string) {
  const { id, open, prescription, opensWebPage, rating = 0 } = consultation;
  // An open amount comes first: with 200 still to pay it says 'Complete Payment' even if there is
  // a prescription. Once paid, a prescription leaves the text undefined, and the action's label
  // falls back to 'View Prescription'.
  const ctaText = open > 0 ? 'Complete Payment' : prescription ? undefined : 'View Session Summary';
  return {
    ...entryOf(consultation, origin),
    ctaText,
    ctaAction: opensWebPage ? undefined : paymentSummaryCta(consultation, 'APP_NAV', ctaText ?? 'View Prescription'),
    ratingCta: {
      rating,
      rated: rating > 0,
      ctaAction: {
        label: 'Rate',
        action: 'ENDPOINT',
        actionData: { endpointUrl: `${origin}/so/consultations/${id}/rating`, endpointType: 'POST', endpointBody: {} },
      },
      feedback: wantsFeedback(consultation)
        ? { ctaAction: paymentSummaryCta(consultation, 'APP_NAV', 'Tell us more') }
        : undefined,
    },
  };
}

/** "Chats": the caller's own consultations, whatever `userId` says. */
export const consultationList: Feature = (site) => {
  const { only, whoAsks } = site.shared(newCustomers);
  const consultations = consultationsOf(site);

  site.pages.get('/so/consultations', (c) => {
    const { origin } = new URL(c.req.url);
    const customer = whoAsks(c);
    // This route has no login check, so a guest gets two empty groups rather than a refusal.
    const [running, over] = partition(customer ? consultations.of(customer) : [], isRunning);
    // The ending of the status picks the kind of entry. A rejected consultation gets one without
    // `ratingCta`, since no session took place.
    const groupedConsultations = {
      active: running.map((it) => entryOf(it, origin)),
      closed: over.map((it) => (it.status.endsWith('_REJECTED') ? calledOffEntryOf : heldEntryOf)(it, origin)),
    };
    return ok(c, { groupedConsultations } satisfies Sent<typeof listAnswer>);
  });

  site.pages.post('/so/consultations/:id/rating', only, record, (c) => {
    const consultation = consultations.askedFor(c);
    // Compares strictly, so 6, 4.5 and the string '5' find nothing and are refused. A second
    // rating replaces the first.
    const rating = [1, 2, 3, 4, 5].find((stars) => stars === c.req.valid('json').rating);
    if (!rating) return refuse(c, 400, 'Please choose one to five stars.');
    consultation.rating = rating;
    return ok(c);
  });
};
