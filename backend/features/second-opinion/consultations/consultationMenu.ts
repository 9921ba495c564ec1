/*
 * Derives what a consultation's chat offers from the consultation's present state: the entries of
 * its menu, and the page that follows its end. Both routes need a login, get the consultation from
 * `askedFor`, and lead to the payment summary through the same helper as the list of
 * consultations.
 */
import type { Sent } from '@/core/shape';
import type { consultationMenu as menu } from '@/packages/second-opinion/shell/data/consultationMenu';
import type { endSummary } from '@/packages/second-opinion/shell/data/consultationSummaries';

import { ok } from '../../../answers.ts';
import { newCustomers } from '../../../customers.ts';
import type { Feature } from '../../../site.ts';
import { type Consultation, consultationsOf, paymentSummaryCta } from './consultationRecords.ts';

function menuOf(consultation: Consultation, origin: string) {
  const { status, prescription, open, doctor, endedAt } = consultation;
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  // A missing path stays undefined instead of becoming an address that ends in "undefined".
  const whole = (path?: string) => path && origin + path;
  // An entry whose condition fails leaves false or undefined in its place. The doctor always
  // stands first, the summary needs an end time, and the prescription is held back while an amount
  // is open: with 200 to pay there is no download.
  const options = [
    {
      type: 'doctor',
      text: `About <b>${doctor.name}</b>`,
      icon: icon('person'),
      cta: {
        label: 'About the doctor',
        action: 'REPLACE_NAV',
        actionData: { path: 'SODoctorProfile', doctorId: doctor.id },
      },
    },
    endedAt && {
      type: 'summary',
      text: 'Session summary',
      icon: icon('wallet'),
      cta: paymentSummaryCta(consultation, 'REPLACE_NAV', 'Session summary'),
    },
    prescription &&
      open === 0 && {
        type: 'download_prescription',
        text: 'Download prescription',
        icon: icon('prescription'),
        showRightIcon: false,
        prescriptionData: {
          prescriptionPdfUrl: whole(prescription.pdf),
          prescriptionUrl: whole(prescription.pictures?.[0]),
        },
      },
    status === 'CONSULT_IN_PROGRESS' && {
      type: 'end_session',
      text: '<b>End this session</b>',
      icon: icon('close'),
      showRightIcon: false,
    },
  ];
  // Drops the places left by failed conditions. A condition must not yield null, whose `typeof` is
  // 'object' too and which would stay in the menu.
  return { options: options.filter((option) => typeof option === 'object') } satisfies Sent<typeof menu>;
}

/** Where a consultation's chat leads: its menu, and the step after its end. */
export const consultationMenu: Feature = (site) => {
  const { only } = site.shared(newCustomers);
  const { askedFor } = consultationsOf(site);
  site.pages.get('/so/consultations/:id/menu', only, (c) => ok(c, menuOf(askedFor(c), new URL(c.req.url).origin)));
  site.pages.get('/so/consultations/:id/end-summary', only, (c) =>
    ok(c, { cta: paymentSummaryCta(askedFor(c), 'REPLACE_NAV') } satisfies Sent<typeof endSummary>),
  );
};
