import type { Person } from './people.ts';
import type { Product } from './products.ts';

/** The customer with this number has seen a doctor. */
export const HAS_PRESCRIPTION = '9000000170';

/** It covers the first of the brand's medicines. */
export function prescriptionOf(customer: Person | undefined, products: readonly Product[], origin: string) {
  const medicine = products.find(({ isRx }) => isRx);
  if (customer?.phoneNumber !== HAS_PRESCRIPTION || !medicine) return undefined;
  const concern = medicine.subcategory.replaceAll('-', ' ');
  return {
    diagnosis: `Early stage of ${concern}`,
    doctor: {
      name: 'Dr. Ananya Rao',
      image: `${origin}/images/doctor.svg`,
      qualification: 'MBBS, MD',
      noOfConsults: '12,000+',
      doctorRating: '4.8',
    },
    prescription: {
      registrationNumber: 'KMC 84217',
      referenceNo: `RX${customer.id}`,
      patientName: `${customer.firstName} ${customer.lastName}`,
      patientAge: '31',
      patientGender: 'F',
      appointmentTime: '12 November 2026, 10:30 AM',
      symptoms: `Six months of ${concern}`,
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
