import { EARLIER_DOCTOR } from './doctors.ts';
import { ISHA, type Person } from './people.ts';
import type { Product } from './products.ts';

/** Where the site keeps Isha's prescription as a PDF. */
export const PRESCRIPTION_FILE = '/prescriptions/5f0c9e7a41d84b63.pdf';

/** Isha's prescription covers the first of the brand's medicines. */
export const prescribedFor = (customer: Person | undefined, products: readonly Product[]): Product | undefined =>
  customer?.id === ISHA.id ? products.find(({ isRx }) => isRx) : undefined;

export function prescriptionOf(customer: Person | undefined, products: readonly Product[], origin: string) {
  const medicine = prescribedFor(customer, products);
  if (!customer || !medicine) return undefined;
  const concern = medicine.subcategory.replaceAll('-', ' ');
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
      pdfUrl: origin + PRESCRIPTION_FILE,
      registrationNumber: 'KMC 84217',
      referenceNo: `RX${customer.id}`,
      patientName: `${customer.firstName} ${customer.lastName}`,
      patientAge: '31',
      patientGender: 'F',
      appointmentTime: '12 November 2026, 10:30 AM',
      symptoms: 'Present for about six months',
      medicines: [{ product_name: medicine.title, frequency: 'Once a day, in the evening' }],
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
