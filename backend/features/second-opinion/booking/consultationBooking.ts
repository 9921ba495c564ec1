import type { Sent } from '@/core/shape';
import type { booking } from '@/packages/second-opinion/shell/data/booking';

import { ok, refuse } from '../../../answers.ts';
import { newCustomers } from '../../../customers.ts';
import { newExperts } from '../../../data/experts.ts';
import { newWallets } from '../../../payments/wallets.ts';
import { record, textOf } from '../../../requests.ts';
import type { Feature } from '../../../site.ts';
import { consultationsOf, PRICES } from '../consultations/consultationRecords.ts';
import { afterBooking } from '../consultations/sampleDoctors.ts';
import { newPatients } from './patientRecords.ts';

export const consultationBooking: Feature = (site) => {
  const { pages, shared } = site;
  pages.post('/so/consultations', shared(newCustomers).only, record, (c) => {
    const { doctorId, patientId, fixedPrice, category, language, source } = c.req.valid('json');
    const owner = c.var.customer;
    const doctor = shared(newExperts).find(({ id }) => String(id) === String(doctorId));
    const patient = shared(newPatients).find(owner, patientId);
    const price = PRICES.find((offered) => offered === Number(fixedPrice));
    if (!patient) return refuse(c, 404, 'There is no such patient.');
    if (!price) return refuse(c, 400, 'This price is not on offer.');
    if (doctor?.status !== 'ACTIVE') return refuse(c, 409, 'Doctor is not available at this moment');
    if (owner.walletPoints < price) return refuse(c, 402, 'Your wallet holds too little for this consultation.');

    shared(newWallets).change(owner, -price);
    const consultation = consultationsOf(site).add({
      owner,
      patient,
      doctor,
      status: 'CONSULT_INITIATED',
      createdAt: new Date(),
      paid: price,
      open: 0,
      category: textOf(category),
      language: textOf(language),
      source: textOf(source) || undefined,
    });
    afterBooking(site, consultation);

    // All of it travels to the doctor, where a field "type" would replace the message's own.
    const ids = { consultationId: consultation.id, doctorId: doctor.id, patientId: patient.id, loginId: patient.id };
    const about = { patientName: patient.name, category: consultation.category, language: consultation.language };
    return ok(c, { ...(ids satisfies Sent<typeof booking>), ...about });
  });
};
