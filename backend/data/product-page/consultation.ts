import type { Sent } from '@/core/shape';
import type { speakToExpertCard } from '@/screens/appointments/cards/SpeakToExpertCard/shape';
import type { swipeToBookCard } from '@/shared/appointments/BookAppointmentCardNowPDP';

import type { PagePart } from './pagePart.ts';

const EXPERTS = [
  { id: 'dr-ananya-rao', title: 'Dr. Ananya Rao', tag: '14 years' },
  { id: 'dr-kavita-iyer', title: 'Dr. Kavita Iyer', tag: '16 years' },
  { id: 'dr-arjun-menon', title: 'Dr. Arjun Menon', tag: '7 years' },
];

const expertCards = (origin: string) =>
  EXPERTS.map(
    ({ id, ...expert }) =>
      ({
        ...expert,
        doctorId: id,
        image: `${origin}/images/people/${id}.svg`,
        tagImage: `${origin}/images/icons/arrived.svg`,
      }) satisfies Sent<typeof speakToExpertCard>,
  );

export const consultation: PagePart = ({ product, origin }) => ({
  widgets: [
    (product.isRx || product.isDoctorAdvised) && {
      type: 'BOOK_APPOINTMENT_CARD',
      data: {
        label: 'Free consultation',
        title: 'Is it right for you? Ask a doctor',
        subtext: 'Ten minutes on the phone, in your language.',
        bannerImage: `${origin}/images/doctor.svg`,
        CTALabel: 'Swipe to book',
      } satisfies Sent<typeof swipeToBookCard>,
    },
    product.isRx && {
      type: 'SLIDER',
      id: 'experts',
      sectionData: { title: 'Speak to an expert' },
      data: { Slide: 'SPEAK_TO_EXPERT', noOfSlidesInView: 2, sliderData: expertCards(origin) },
    },
  ],
});
