import type { Context } from 'hono';

import type { Sent } from '@/core/shape';
import type { queryAnswer } from '@/screens/account/support/contact/contactRequests';
import type {
  contactSupport,
  contactUsPage,
  customerSections,
  ISectionCard,
} from '@/screens/account/support/contact/shape';
import type { faqPage } from '@/screens/account/support/faq/faqRequest';

import { ok, refuse } from '../../answers.ts';
import { type Appointment, newAppointments } from '../../appointments.ts';
import { newCustomers } from '../../customers.ts';
import { type Brand, BRANDS } from '../../data/brands.ts';
import { faqQuestions } from '../../data/faq.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

function contactsOf(c: Context, brand: Brand) {
  const { name, supportNumber } = BRANDS[brand];
  const handle = name.toLowerCase();
  const icon = (file: string) => `${new URL(c.req.url).origin}/images/icons/${file}.svg`;
  return {
    contact: [
      { id: 'WHATSAPP', subtitle: 'Replies within minutes', title: 'Chat with us', image: icon('chat') },
      { id: 'EMAIL', subtitle: 'Replies within a day', title: 'Email us', image: icon('mail') },
      {
        id: 'PHONE',
        subtitle: 'Every day, 9 am to 9 pm',
        title: `Call ${supportNumber}`,
        image: icon('phone'),
        link: encodeURIComponent(`tel:+91${supportNumber}`),
      },
      {
        id: 'ADDRESS',
        subtitle: 'Our office',
        title: `${name} Wellness Pvt. Ltd.`,
        description: '4th Floor, Lakeview House, Powai, Mumbai 400076',
        image: icon('pin'),
      },
    ],
    social: [
      { link: `https://photos.example/${handle}`, image: icon('eye') },
      { link: `https://videos.example/${handle}`, image: icon('video') },
      { link: `https://tips.example/${handle}`, image: icon('tips') },
    ],
    whatsapp: { title: 'Get help on WhatsApp', image: icon('call'), link: `https://wa.me/91${supportNumber}` },
  } satisfies Sent<typeof contactSupport>;
}

const cardOf = ({ doctor, date, slot, scheduleToken, immediate }: Appointment): ISectionCard => ({
  title: 'Upcoming consultation',
  subTitle: `${date}<br>${slot}`,
  description: `<b>${doctor}</b> will call you.`,
  ...(!immediate && {
    ctaText: 'Reschedule',
    ctaLink: '/reschedule',
    action: { type: 'RescheduleAppointmentInterstitial', scheduleToken },
  }),
});

const ORDERS_CARD: ISectionCard = {
  title: 'Need help with an order?',
  description: '<b>Track</b>, <b>cancel</b> or <b>repeat</b> it yourself.',
  ctaText: 'View orders',
  ctaLink: '/orders',
  action: { type: 'MyProfileOrder' },
};

/** Contacts, common questions and what guests write to us. */
export const support: Feature = ({ api, brand, shared }) => {
  const customers = shared(newCustomers);
  const appointments = shared(newAppointments);

  api.get('/page/ruro/contact-us', (c) =>
    ok(c, {
      contactUs: {
        sectionText: { title: 'We are here to help', subtext: 'Ask us about an order, a product or a consultation.' },
        categories: ['Order and delivery', 'Payment and refund', 'Product advice', 'Consultation', 'Something else'],
      },
      contactSupport: contactsOf(c, brand),
    } satisfies Sent<typeof contactUsPage>),
  );

  api.post('/page/contact-us', record, (c) => {
    const { name, email, phoneNumber, subject, message } = c.req.valid('json');
    if (![name, email, subject, message].every(textOf)) return refuse(c, 400, 'Please fill in every field.');
    if (!/^[6-9]\d{9}$/.test(textOf(phoneNumber))) return refuse(c, 400, 'Please enter a valid phone number.');
    return ok(c, { success: true, message: 'Thank you! We will reply within a day.' } satisfies Sent<
      typeof queryAnswer
    >);
  });

  api.get('/user/user-info', customers.only, (c) =>
    ok(c, {
      sections: [
        {
          title: 'Your consultations',
          cards: appointments.of(c.get('customer').id).map(cardOf),
          emptyState: { title: 'No upcoming consultation', description: 'Once you book one, it shows here.' },
        },
        { title: 'Your orders', cards: [ORDERS_CARD] },
      ],
    } satisfies Sent<typeof customerSections>),
  );

  api.get('/page/ruro/faq', (c) => {
    const { contact, social } = contactsOf(c, brand);
    const page = { faqQuestions: faqQuestions(BRANDS[brand].name), contactSupport: { contact, social } };
    return ok(c, page satisfies Sent<typeof faqPage>);
  });
};
