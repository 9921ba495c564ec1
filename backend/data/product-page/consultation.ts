import type { Sent } from '@/core/shape';
import type { swipeToBookCard } from '@/shared/appointments/BookAppointmentCardNowPDP';

import type { PagePart } from './pagePart.ts';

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
  ],
});
