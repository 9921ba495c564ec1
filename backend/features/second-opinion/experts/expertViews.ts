/*
 * Turns an expert's record into what the app shows: a card for lists, a whole profile, and the
 * action that leads from one to the other. The profile starts from the card and replaces some of
 * its keys, so a change to the card reaches the profile too, unless the profile sets that key
 * itself. An expert's status picks the main button, and with it the action behind the profile's
 * banner and footer. Nothing is kept between calls.
 */
import type { Sent } from '@/core/shape';
import type { doctorItem, doctorProfile } from '@/packages/second-opinion/shell/data/expertShapes';

import { avatarOf, type Expert } from '../../../data/experts.ts';

/**
 * Shared by the card's tariff, the banner's wording and `tariffAmount`, so that the three agree.
 * The struck-out price is written apart, in the card.
 */
const LOWEST_PRICE = 99;

const REVIEWS = [
  { rating: 5, name: 'Farah Khan', body: 'Asked the right questions and explained every medicine. No hurry at all.' },
  { rating: 4.5, name: 'Kabir', body: 'I had to wait a few minutes, but the plan was simple and it worked.' },
  { rating: 5, name: 'Pooja M.', body: 'Told me honestly that I needed no treatment, only patience.' },
];

/** Without its `formId`, adding a patient would open the form for being notified. */
const consult = ({ id }: Expert) => ({
  label: 'Consult Now',
  variant: 'primary',
  action: 'APP_AUTH_NAV',
  actionData: { path: 'SoCategoryAndLanguageSelection', doctorId: id, formId: 'consult' },
});

/**
 * Unlike `consult`, this goes by APP_NAV and names no form.
 */
const notify = ({ id }: Expert) => ({
  label: 'Notify me',
  variant: 'custom',
  color: '#FFFFFF',
  backgroundColor: '#3D4852',
  action: 'APP_NAV',
  actionData: { path: 'SONotifyMe', doctorId: id },
});

/**
 * Any status but ACTIVE gets the notify button, BUSY included. The card deals with BUSY before it
 * asks here; the profile doesn't, so there a busy expert offers to notify.
 */
const mainCta = (expert: Expert) => (expert.status === 'ACTIVE' ? consult(expert) : notify(expert));

/**
 * Gives no label, so that a button or a carousel tile can spread it beside its own.
 */
export const toProfile = ({ id }: Pick<Expert, 'id'>) => ({
  action: 'APP_NAV',
  actionData: { path: 'SODoctorProfile', doctorId: id },
});

/**
 * The count of patients is worked out from the years: 12 years read "1800+ patients". A busy
 * expert's second button has no action at all.
 */
export const listedExpert = (expert: Expert, origin: string) =>
  ({
    id: expert.id,
    avatar: avatarOf(expert.name, origin),
    displayName: expert.name,
    title: expert.title,
    qualifications: expert.qualifications,
    status: expert.status,
    tariff: `From ₹${LOWEST_PRICE} <strike>₹299</strike>`,
    stats: [
      { icon: 'experience', label: `${expert.years} years` },
      { icon: 'rating', value: String(expert.stars) },
      { icon: 'patients', label: `${expert.years * 150}+ patients` },
    ],
    caption: `Speaks ${expert.languages.join(', ')}`,
    footerCta: [
      { label: 'View Profile', variant: 'secondary', ...toProfile(expert) },
      expert.status === 'BUSY' ? { label: 'With a patient', variant: 'disabled' } : mainCta(expert),
    ],
  }) satisfies Sent<typeof doctorItem>;

/**
 * The caller counts the answers, since nothing here knows the community's questions.
 */
export function profileOf(expert: Expert, answerCount: number, origin: string) {
  const isOnline = expert.status === 'ACTIVE';
  // Banner and footer borrow only the action, and put their own labels on it.
  const { action, actionData } = mainCta(expert);
  const bannerLabel = isOnline ? `Online now, from ₹${LOWEST_PRICE}` : 'Not available right now';
  // The card must be spread first, or its `caption`, `stats` and `footerCta` would overwrite those
  // below. The award needs more than 10 years: with exactly 10 the list is empty. Without
  // specialities, `specialitiesDetails` is undefined and drops out of the JSON.
  return {
    ...listedExpert(expert, origin),
    tariffAmount: LOWEST_PRICE,
    role: 'doctor',
    notifyMeEnabled: !isOnline,
    stars: String(expert.stars),
    caption: [expert.title, ...expert.qualifications].join(', '),
    bannerCta: { label: bannerLabel, color: '#FFFFFF', action, actionData },
    stats: [
      { icon: 'experience', labelBold: `${expert.years} years`, label: 'Experience' },
      { icon: 'patients', labelBold: `${expert.years * 150}+`, label: 'Patients' },
      { icon: 'answers', labelBold: String(answerCount), label: 'Answers' },
    ],
    tabs: [
      { key: 'all', label: 'All Details', selected: true },
      { key: 'answered', label: 'Questions Answered', selected: false },
    ],
    aboutDetails: { label: 'About the Doctor', value: expert.about },
    specialitiesDetails: expert.specialities && { label: 'Specialities', value: expert.specialities.join(',') },
    languagesDetails: { label: 'Can speak in', value: expert.languages },
    reviewDetails: { label: 'Reviews', value: REVIEWS },
    awardsDetails: {
      label: 'Awards and Achievements',
      value: expert.years > 10 ? [{ title: "Patients' choice", subtitle: 'Two years in a row' }] : [],
    },
    footerAnimationCta: { label: isOnline ? 'Chat with this doctor' : 'Ask to be notified', action, actionData },
    footerCta: [mainCta(expert)],
  } satisfies Sent<typeof doctorProfile>;
}
