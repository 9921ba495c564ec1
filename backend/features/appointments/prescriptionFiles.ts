import { isNotNil } from 'es-toolkit';

import { prescribedPlans, prescriptionFor } from '../../data/consulting/prescribedPlans.ts';
import { prescriptionOf } from '../../data/consulting/prescriptions.ts';
import { ISHA } from '../../data/people.ts';
import { PRODUCTS } from '../../data/products.ts';
import { pdfOf } from '../../pdf.ts';
import type { Feature } from '../../site.ts';

const AS_PDF = { 'content-type': 'application/pdf' };

/** A phone's download manager brings no login along, so a file's address is all that guards it. */
export const prescriptionFiles: Feature = ({ brand, pages }) => {
  const written = [
    prescriptionOf(ISHA, PRODUCTS[brand], ''),
    ...prescribedPlans(brand).map((it) => prescriptionFor(it, '')),
  ];
  for (const { diagnosis, doctor, prescription } of written.filter(isNotNil)) {
    const lines = [
      `${doctor.name}, ${doctor.qualification} (${prescription.registrationNumber})`,
      `Patient: ${prescription.patientName}, ${prescription.patientAge}`,
      prescription.appointmentTime,
      '',
      diagnosis,
      ...prescription.medicines.flatMap(({ product_name, frequency }) => ['', product_name, frequency]),
    ];
    pages.get(prescription.pdfUrl, (c) => c.body(pdfOf('Prescription', lines), 200, AS_PDF));
  }

  // For the gallery: one that is nobody's, and one that has gone.
  pages.get('/prescriptions/sample.pdf', (c) =>
    c.body(pdfOf('Prescription', ['A sample.', '', 'Sleep seven hours, and drink enough water.']), 200, AS_PDF),
  );
  pages.get('/prescriptions/missing.pdf', (c) => c.text('There is no such file.', 404));
};
