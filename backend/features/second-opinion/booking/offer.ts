import type { Sent } from '@/core/shape';
import type { offerRefusal, paymentOptions } from '@/packages/second-opinion/shell/data/booking';

import { ok, refuse } from '../../../answers.ts';
import { newCustomers } from '../../../customers.ts';
import { BRANDS } from '../../../data/brands.ts';
import { avatarOf, newExperts } from '../../../data/experts.ts';
import { type Picture, toSvg } from '../../../pictures/picture.ts';
import type { Feature } from '../../../site.ts';
import { PRICES } from '../consultations/consultationRecords.ts';
import { newPatients } from './patientRecords.ts';

type Offer = Sent<typeof paymentOptions>;
type Refusal = Sent<typeof offerRefusal>;

interface Asked {
  doctorId: number;
  patientId: number;
  source?: string;
}

const MINUTES = { 99: 10, 199: 25 } as const;
const POPULAR = 199;
/** Covers either price. */
const TOP_UP = 200;

const priceOffer = (prices: readonly (typeof PRICES)[number][], asked: Asked, origin: string) =>
  ({
    type: 'priceOptions',
    priceOptions: {
      header: 'Choose your session',
      options: prices.map((price) => ({
        title: `₹${price}`,
        subtitle: `Up to ${MINUTES[price]} minutes`,
        showAnimation: price === POPULAR,
        default: price === prices.at(-1),
        action: {
          label: `Pay ₹${price}`,
          action: 'REPLACE_NAV',
          actionData: { path: 'SONewConsultation', ...asked, fixedPrice: price, role: 'doctor' },
        },
      })),
      helperSection: {
        text: 'Paid from your wallet, and refunded if the doctor declines',
        icon: `${origin}/images/shield.svg`,
      },
    },
  }) satisfies Offer;

/** The real back end uses either, and only one of them leaves the sheet open below. */
const wayOnFrom = (doctorId: number) => (doctorId % 2 ? 'REPLACE_NAV' : 'APP_NAV');

const walletOffer = (balance: number, asked: Asked, origin: string) =>
  ({
    type: 'walletOptions',
    walletOptions: {
      title: 'Wallet balance',
      subtitle: `A session starts at ₹${PRICES[0]}`,
      image: `${origin}/images/icons/wallet.svg`,
      amount: `₹${balance}`,
      cta: {
        label: `Add ₹${TOP_UP} to wallet`,
        action: wayOnFrom(asked.doctorId),
        actionData: {
          path: 'WalletPayments',
          amount: TOP_UP,
          successLabel: 'Continue To Consultation',
          successScreen: 'SOStartConsultation',
          successScreenParams: asked,
        },
      },
    },
  }) satisfies Offer;

/** Its upper half shows above a card, and the app cuts its sides to the card's width. */
const popularMarker = (colour: string): Picture => ({
  width: 800,
  height: 80,
  content: `<rect width="800" height="80" fill="${colour}"/>
    <text x="400" y="29" text-anchor="middle" font-family="Helvetica, Arial, sans-serif" font-weight="700" font-size="22" letter-spacing="2" fill="#FFFFFF">POPULAR</text>`,
});

/** What a consultation with a doctor would cost, as far as the wallet covers it. */
export const offer: Feature = ({ pages, shared, brand }) => {
  pages.get('/so/images/popular.svg', (c) =>
    c.body(toSvg(popularMarker(BRANDS[brand].colour)), 200, { 'content-type': 'image/svg+xml' }),
  );

  pages.get('/so/payment-options', (c) => {
    const { origin } = new URL(c.req.url);
    const { doctorId, patientId, source } = c.req.query();
    const decline = (status: 403 | 404 | 409, why: Refusal) => refuse(c, status, 'There is no offer.', why);
    const customer = shared(newCustomers).whoAsks(c);
    const doctor = shared(newExperts).find(({ id }) => String(id) === doctorId);
    if (!customer) return decline(403, { message: 'Please log in to consult a doctor' });
    if (doctor?.status === 'BUSY') return decline(409, { message: `${doctor.name} is with another patient` });
    if (doctor?.status !== 'ACTIVE') return decline(409, {});

    const patient = shared(newPatients).find(customer, patientId);
    if (!patient) {
      const actionData = { path: 'SOChoosePatient', doctorId: doctor.id, formId: 'consult', source };
      return decline(404, { actionData: { label: '', action: wayOnFrom(doctor.id), actionData } });
    }

    const asked = { doctorId: doctor.id, patientId: patient.id, source };
    const covered = PRICES.filter((price) => price <= customer.walletPoints);
    return ok(c, {
      header: `Consultation for ${patient.name}`,
      doctor: {
        avatar: avatarOf(doctor.name, origin),
        displayName: doctor.name,
        title: doctor.title,
        qualifications: doctor.qualifications.join(', '),
      },
      ...(covered.length > 0 ? priceOffer(covered, asked, origin) : walletOffer(customer.walletPoints, asked, origin)),
    } satisfies Offer);
  });
};
