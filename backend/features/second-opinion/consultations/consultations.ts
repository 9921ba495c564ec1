/*
 * Lets customers read and change a consultation of their own. Reading puts the stored record into
 * the shape that the app expects, a patch withdraws or stores rating, feedback and remarks, and
 * ending completes a running session and leaves the rest to afterEnd. The handlers get the record
 * from askedFor and change it in place, so a doctor's timer that holds the same object sees the
 * new status.
 */
import type { Sent } from '@/core/shape';
import type { virtualConsultation } from '@/packages/second-opinion/shell/data/consultation';

import { ok, refuse } from '../../../answers.ts';
import { newCustomers } from '../../../customers.ts';
import { record, textOf } from '../../../requests.ts';
import type { Feature } from '../../../site.ts';
import { type Consultation, consultationsOf, isRunning, paymentSummaryCta } from './consultationRecords.ts';
import { afterEnd, refund } from './sampleDoctors.ts';

/**
 * Without a prescription its id, PDF address and button stay undefined, and JSON drops such
 * fields. Consultation 8001 gets the prescription id 308001.
 */
function recordOf(consultation: Consultation, origin: string) {
  const { id, status, startedAt, doctor, patient, prescription, open, rating, source } = consultation;
  return {
    status,
    start_time: startedAt?.toISOString(),
    doctor_id: doctor.id,
    patient_id: patient.id,
    prescription_id: prescription && id + 300_000,
    prescription_urls: (prescription?.pictures ?? []).map((path) => origin + path),
    prescriptionPdfUrl: prescription?.pdf && origin + prescription.pdf,
    payment_status: open > 0 ? 'PARTIALLY_PAID' : 'PAID',
    patient_rating: rating,
    source,
    viewPrescriptionCta: prescription && paymentSummaryCta(consultation, 'APP_NAV', 'View Prescription'),
  } satisfies Sent<typeof virtualConsultation>;
}

/** One consultation, for its owner. */
export const consultations: Feature = (site) => {
  const { pages } = site;
  const { only } = site.shared(newCustomers);
  const { askedFor } = consultationsOf(site);

  pages.get('/so/consultations/:id', only, (c) => ok(c, recordOf(askedFor(c), new URL(c.req.url).origin)));

  pages.patch('/so/consultations/:id', only, record, (c) => {
    const consultation = askedFor(c);
    const { status, patientRating, patientFeedback, patientRemarks } = c.req.valid('json');
    // The current status sent again counts as no change, so a repeated withdrawal doesn't refund
    // twice. The refusals return before a rating or a text is stored, so a refused patch changes
    // nothing.
    if (status !== undefined && status !== consultation.status) {
      if (status !== 'PATIENT_REJECTED') return refuse(c, 400, 'A patient can only withdraw.');
      if (!isRunning(consultation)) return refuse(c, 409, 'This consultation is over.');
      // A session that has begun is paid for.
      if (!consultation.startedAt) refund(site, consultation);
      consultation.status = status;
    }
    if (typeof patientRating === 'number') consultation.rating = patientRating;
    // wantsFeedback tests for undefined, so a patch without this key must leave the field alone to
    // keep the question open.
    if (patientFeedback !== undefined) consultation.feedback = textOf(patientFeedback);
    if (patientRemarks !== undefined) consultation.remarks = textOf(patientRemarks);
    return ok(c);
  });

  pages.post('/so/consultations/:id/end', only, (c) => {
    const consultation = askedFor(c);
    // The doctor may have been quicker.
    if (consultation.endedAt) return ok(c);
    if (consultation.status !== 'CONSULT_IN_PROGRESS') return refuse(c, 409, 'This session is not running.');
    // Once endedAt is set, a second call returns early, and afterEnd doesn't run again from here.
    Object.assign(consultation, { status: 'CONSULT_COMPLETED', endedAt: new Date() });
    afterEnd(site, consultation);
    return ok(c);
  });

  pages.post('/so/consultations/:id/activity', only, (c) => {
    askedFor(c).lastActivityAt = new Date();
    return ok(c);
  });
};
