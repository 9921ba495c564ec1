import type { Sent } from '@/core/shape';
import type { nudge } from '@/stores/overlays/nudgeShape';
import type { promo } from '@/stores/overlays/promoShape';

import { checkIn, openSheet, popUps, SPOILT_POP_UPS } from './popUps.ts';

/** Its widgets keep their height, and have enough of the page under them to be scrolled to the top. */
export const TOUR = { flowName: 'home-tour', widgets: ['help', 'experts', 'trust'] };

const chatPromo = (origin: string): Sent<typeof promo> => ({
  title: 'Ask before you buy',
  subtitle: 'A doctor’s assistant answers within minutes, free of charge.',
  bannerImage: `${origin}/images/doctor.svg`,
  primaryCTAText: 'Start the chat',
  primaryCTA: { action: 'APP_NAV', actionData: { path: 'DAChat', entrypoint: 'Home' } },
  secondaryCTAText: 'Read the terms',
  secondaryCTA: openSheet('WEB_VIEW', { url: `${origin}/terms-of-service` }),
});

const walkNudge = (origin: string): Sent<typeof nudge> => ({
  snapPoints: ['65%', '90%'],
  backgroundColor: '#F4F4F4',
  backgroundImage: `${origin}/images/wash.svg`,
  title: 'A tip from',
  logo: `${origin}/images/logo.svg`,
  header: 'Ten minutes on foot',
  iconToShow: `${origin}/images/icons/leaf.svg`,
  subtitle: 'A short walk <b>after dinner</b> helps you sleep.',
  bodyTexts: ['No shoes to buy, no app to start.', 'Tell us when you are back, and earn 5 points.'],
  cta: { label: 'I have been out', actions: [checkIn('walk')] },
});

const SPOILT_PROMO = {
  title: { text: 'Ask' },
  bannerImage: 3,
  primaryCTAText: 'Chat',
  primaryCTA: 'chat',
  secondaryCTAText: 'Later',
  secondaryCTA: {},
};

const SPOILT_NUDGE = {
  snapPoints: ['tall', null, -4],
  backgroundColor: 12,
  logo: {},
  header: 'A walk',
  subtitle: ['After dinner'],
  bodyTexts: 'Go out',
  cta: { label: 'Done', actions: [null, 'walk'] },
};

const askForRating = (type: string) => ({
  action: 'OPEN_RATING_MODAL',
  actionData: { showRatingModal: true, type, trigger: type, screen: 'Home' },
});

interface Layers extends ReturnType<typeof popUps> {
  config: object;
  nudgeData: object;
  flowName: unknown;
}

function entries(origin: string, { water, complaints, sleep, mood, config, nudgeData, flowName }: Layers) {
  const entry = (icon: string, title: string, subtitle: string, action: object) => ({
    icon: `${origin}/images/icons/${icon}.svg`,
    title,
    subtitle,
    ...action,
  });
  const items = [
    entry('drop', 'Drinking', 'Count your glasses', water),
    entry('test', 'Ailments', 'What bothers you?', complaints),
    entry('late', 'Sleep', 'Last night', sleep),
    entry('person', 'Mood', 'Right now', mood),
    entry('chat', 'Free advice', 'By chat', openSheet('OPEN_DA_CHAT_BOTTOMSHEET', { config })),
    entry('leaf', 'Today’s tip', 'Worth 5 points', { action: 'OPEN_BOTTOM_SHEET_NUDGE', actionData: nudgeData }),
    entry('eye', 'Look around', 'A short tour', { action: 'START_FOCUS_NUDGE', actionData: { flowName } }),
    entry('parcel', 'Parcel came', 'How was it?', askForRating('order-delivered')),
    entry('edit', 'Feedback', 'Rate the app', askForRating('feedback')),
    entry('gift', 'First order', 'Too early to ask', askForRating('first-order')),
  ];
  return { type: 'ENTRY_POINTS', identifier: 'overlay-entries', data: { props: { data: { items } } } };
}

/** A widget with an entry for all that can lie over the home page. */
export const overlayEntries = (origin: string) =>
  entries(origin, {
    ...popUps(origin),
    config: chatPromo(origin),
    nudgeData: walkNudge(origin),
    flowName: TOUR.flowName,
  });

export const spoiltOverlayEntries = (origin: string) =>
  entries(origin, { ...SPOILT_POP_UPS, config: SPOILT_PROMO, nudgeData: SPOILT_NUDGE, flowName: 'constructor' });

export const waterIsland = (origin: string) => ({
  id: 'water-today',
  type: 'TASK',
  display: true,
  widget: {
    image: `${origin}/images/icons/drop.svg`,
    title: 'Water today?',
    subtitle: 'Earn 5 points',
    button: { text: 'Log', ctaAction: popUps(origin).water },
  },
  analyticsPayload: {},
});

export const waterCoachCard = (origin: string, glasses: number) => ({
  id: 'water',
  header: { image: `${origin}/images/people/kavita-iyer.svg`, status: 'Your nutrition coach', title: 'Kavita Iyer' },
  body: { icon: `${origin}/images/icons/drop.svg`, text: `Glasses of water today: ${glasses}` },
  footer: { cta: { label: 'Log water', firstAction: popUps(origin).water } },
});
