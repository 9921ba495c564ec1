import type { Sent } from '@/core/shape';
import type { actionCardData } from '@/stores/appointments';

import type { Appointment } from '../../appointments.ts';
import { titleOfField } from './doctors.ts';

type Card = Sent<typeof actionCardData>;

/** Opens a screen. */
export const linkTo = (path: string, params: object = {}) => ({
  action: 'APP_NAV',
  data: { appNavigationData: { path, ...params } },
});

export const prescriptionLink = (fileUrl: string) =>
  linkTo('DownloadPrescriptionScreen', { fileUrl, isPastAppointments: true });

function typeOf({ source, immediate, stage }: Appointment) {
  if (source === 'O') return 'RESCHEDULE';
  return immediate ? 'UPCOMING_APPOINTMENT' : (stage ?? 'IMAGE_UPLOAD');
}

export function appointmentCard(appointment: Appointment, origin: string): Card {
  const { appointmentId, scheduleToken, categories, date, slot, doctor, language, immediate, source } = appointment;
  const type = typeOf(appointment);
  const categoryTitle = titleOfField(categories[0]!);
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  const ctaOfType = {
    RESCHEDULE: {
      text: 'Reschedule',
      warningText: 'Your order waits for this consultation.',
      warningIcon: icon('late'),
      borderColor: '#D9822B',
      ctaSubText: 'Does the time not suit you? Pick another one.',
    },
    IMAGE_UPLOAD: {
      text: 'Upload photos',
      link: linkTo('UploadImages', {
        category: categoryTitle.toLowerCase(),
        scheduleToken,
        shouldRefetchHomePage: true,
      }),
      warningText: 'Your doctor would like to see photos before the call.',
      warningIcon: icon('late'),
    },
    IMAGE_UPLOAD_COMPLETED: {
      warningText: 'Your photos have reached your doctor.',
      warningIcon: icon('arrived'),
      warningTextColor: '#1F7A4B',
    },
    APPOINTMENT_BASIC_DETAILS: {
      text: 'Add details',
      link: linkTo('MyProfileEdit'),
      warningText: 'Please check your details before the call.',
      warningIcon: icon('person'),
    },
    UPCOMING_APPOINTMENT: { ctaSubText: 'Please keep your phone near you.' },
  };
  return {
    type,
    cta: { ...ctaOfType[type], edit: !immediate, showAudioCallIcon: true },
    details: {
      appointmentId,
      scheduleToken,
      appointmentReference: `${categoryTitle} consultation`,
      appointmentDate: date,
      appointmentTime: slot,
      extraText: `${doctor}, in ${language}`,
      isFuture: source === 'DA',
      categoryTitle,
      imageUploaded: type === 'IMAGE_UPLOAD_COMPLETED',
      basicDetailsUpdated: type !== 'APPOINTMENT_BASIC_DETAILS',
      source,
      appointmentType: immediate ? 'IA' : 'Scheduled',
      mode: 'audio call',
      // One that came with an order goes with that order.
      showCancel: source === 'DA',
      rxCategories: categories,
    },
  } satisfies Card;
}

export const prescriptionCard = (origin: string, doctor: string, diagnosis: string, pdfUrl: string) =>
  ({
    type: 'VIEW_PRESCRIPTION',
    cta: { text: 'View prescription', link: prescriptionLink(pdfUrl) },
    otherCta: { text: 'Shop', link: linkTo('Shop') },
    details: {
      image: `${origin}/images/icons/prescription.svg`,
      prescriptionText: `<b>${doctor}</b> has written your prescription.`,
      diagnosisText: 'Diagnosis',
      diagnosis,
    },
  }) satisfies Card;

export const formCard = (origin: string) =>
  ({
    type: 'VIEW_FORM',
    cta: { text: 'Take it again', link: linkTo('SelfAssessmentHome', { fromScreen: 'Consult' }) },
    details: {
      image: `${origin}/images/icons/test.svg`,
      prescriptionText: 'You have finished your <b>self-assessment</b>.',
      diagnosisText: 'Result',
      diagnosis: 'Early signs, easy to treat',
    },
  }) satisfies Card;
