import { ISHA, type Person } from '../people.ts';
import type { Product } from '../products.ts';
import { EARLIER_DOCTOR } from './doctors.ts';

/** Where the site keeps Isha's prescription as a PDF. */
const PRESCRIPTION_FILE = '/prescriptions/5f0c9e7a41d84b63.pdf';

/** Isha's prescription covers the first of the brand's medicines. */
export const prescribedFor = (customer: Person | undefined, products: readonly Product[]): Product | undefined =>
  customer?.id === ISHA.id ? products.find(({ isRx }) => isRx) : undefined;

export function prescriptionOf(customer: Person | undefined, products: readonly Product[], origin: string) {
  const medicine = prescribedFor(customer, products);
  if (!customer || !medicine) return undefined;
  const written = { patient: customer, products: [medicine], referenceNo: `RX${customer.id}`, file: PRESCRIPTION_FILE };
  return prescriptionRecord(written, origin);
}

interface Written {
  patient: Person;
  products: readonly Product[];
  referenceNo: string;
  /** Where the site keeps it as a PDF. */
  file: string;
}

export function prescriptionRecord({ patient, products, referenceNo, file }: Written, origin: string) {
  const concern = products[0]!.subcategory.replaceAll('-', ' ');
  return {
    diagnosis: `A mild complaint (${concern})`,
    doctor: {
      name: EARLIER_DOCTOR.name,
      image: `${origin}/images/doctor.svg`,
      qualification: EARLIER_DOCTOR.qualification,
      noOfConsults: '12,000+',
      doctorRating: '4.8',
    },
    prescription: {
      pdfUrl: origin + file,
      registrationNumber: 'KMC 84217',
      referenceNo,
      userId: patient.id,
      patientName: `${patient.firstName} ${patient.lastName}`,
      patientAge: '34',
      patientGender: 'F',
      appointmentTime: '12 November 2026, 10:30 AM',
      symptoms: 'Present for about six months',
      medicines: products.map(({ title }) => ({ product_name: title, frequency: 'Once a day, in the evening' })),
      generalInstructions: {
        lifestyle: 'Sleep seven hours, and drink enough water.',
        specialConsult: '',
        suggestDiagnostics: '',
        suggestProcedure: '',
      },
      nextAppointment: 30,
    },
  };
}
