import type { Sent } from '@/core/shape';
import type { consultHomeContent, daConfig as daConfigShape } from '@/stores/appointments';

import type { Person } from '../people.ts';
import { linkTo, prescriptionLink } from './consultCards.ts';

interface Visit {
  origin: string;
  customer: Person;
  hasAppointment: boolean;
  hasOrders: boolean;
  pdfUrl?: string;
}

/** The consult tab around its action cards. */
export function consultPage({ origin, customer, hasAppointment, hasOrders, pdfUrl }: Visit) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  const steps = ['Book', 'Consult', 'Prescription'];
  const done = pdfUrl && !hasAppointment ? steps.length : Number(hasAppointment);
  return {
    stepProgressIndicator: {
      steps: steps.map((label, index) => ({
        id: label.toLowerCase(),
        label,
        status: index < done ? 'completed' : index === done ? 'active' : 'inactive',
        checkedIcon: icon('arrived'),
      })),
    },
    bannerImage: { image: `${origin}/images/consult-banner.svg` },
    chatStates: {
      doctorIcon: `${origin}/images/doctor.svg`,
      messages: [
        `Hello ${customer.firstName || 'there'}!`,
        hasAppointment ? 'We look forward to talking to you.' : 'Your consultation is <b>free</b>. How can we help?',
      ],
    },
    ctaCards: [
      {
        type: 'DA',
        title: 'Book a consultation',
        subTitle: 'A doctor calls you, for free',
        image: icon('calendar'),
        link: linkTo('DAChat', { entrypoint: 'Consult' }),
        disabled: hasAppointment,
        disabledConfig: {
          title: 'You are booked already',
          subtitle: 'You can book again after your consultation. Until then, a few details help your doctor.',
          primaryCTAText: 'Add patient details',
          link: linkTo('DAUpdatePatientDetails'),
        },
      },
      {
        type: 'FORM',
        title: 'Self-assessment',
        subTitle: 'A few questions, then your report',
        image: icon('test'),
        link: linkTo('SelfAssessmentHome', { fromScreen: 'Consult' }),
      },
      {
        type: 'FORM',
        title: 'Sleep check',
        subTitle: 'With a call from a sleep expert',
        image: icon('leaf'),
        link: linkTo('UnifiedForm', { source: 'sleep', formType: 'sleep', entrypoint: 'Consult' }),
      },
      {
        type: 'CONSULT_TRACKER',
        title: 'Track your treatment',
        subTitle: 'See where your medicines are',
        image: icon('parcel'),
        link: { action: 'ORDERS' },
        disabled: !hasOrders,
        disabledConfig: { title: 'No treatment yet' },
      },
      {
        type: 'PAST_PRESCRIPTIONS',
        title: 'Past prescriptions',
        subTitle: 'Read and download them',
        image: icon('prescription'),
        link: pdfUrl ? prescriptionLink(pdfUrl) : {},
        disabled: !pdfUrl,
        disabledConfig: { title: 'No prescription yet' },
      },
    ],
    trustMarkers: {
      cards: [
        { mobileImg: icon('person'), label: 'Registered doctors' },
        { mobileImg: icon('eye'), label: 'Seen by your doctor alone' },
        { mobileImg: icon('call'), label: 'Free follow-ups' },
      ],
    },
  } satisfies Sent<typeof consultHomeContent>;
}

export function daConfig(origin: string) {
  const sheet = {
    toggleText: 'Schedule for later',
    languageList: ['English', 'Hindi'],
    options: [{ optionTitle: 'Language' }, { optionTitle: 'Date' }, { optionTitle: 'Time' }],
    doctorImage: `${origin}/images/doctor-cut-out.svg`,
  };
  return {
    fomoModalConfig: {
      title: 'Talk to a doctor first',
      subtitle: 'You will find it here after your <b>free</b> consultation.',
      bannerImage: `${origin}/images/consult-banner.svg`,
      primaryCTAText: 'Meet our doctors',
      secondaryCTAText: 'Not now',
      link: linkTo('SecondOpinion'),
    },
    cancelCardData: {
      title: 'Do you really want to cancel?',
      subtitle: 'Your doctor has kept this time free for you. You can also move it to another day.',
      bannerImage: `${origin}/images/doctor.svg`,
      primaryCTAText: 'Keep my appointment',
      secondaryCTAText: 'Yes, cancel it',
    },
    rescheduleModalData: {
      ia: { ...sheet, title: 'Talk now instead', subTitle: 'A doctor calls you in a few minutes' },
      schedule: { ...sheet, title: 'Move your consultation', subTitle: 'Pick a time that suits you better' },
    },
  } satisfies Sent<typeof daConfigShape>;
}
