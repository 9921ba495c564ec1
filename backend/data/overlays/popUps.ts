import type { Sent } from '@/core/shape';
import type { counterPopUp, heroBannerPopUp, listingPopUp } from '@/stores/overlays/popUpShapes';

/** What each question offers: labels by their ids. */
export const OPTIONS = {
  complaints: {
    'hair-fall': 'Hair fall',
    'itchy-scalp': 'Itchy scalp',
    headache: 'Headache',
    tiredness: 'Tiredness',
    'dry-skin': 'Dry skin',
    pimples: 'New pimples',
    bloating: 'Bloating',
    heartburn: 'Heartburn',
    'back-pain': 'Back pain',
    'low-appetite': 'Little appetite',
  },
  since: { today: 'Since today', days: 'For a few days', weeks: 'For weeks' },
  sleep: {
    sleepless: 'Hardly at all',
    restless: 'I woke up again and again, and lay awake for long',
    short: 'Too short',
    well: 'Well',
    deep: 'Like a log',
  },
  mood: { glad: 'Glad', even: 'So-so', sad: 'Low' },
};

const optionsOf = (question: keyof typeof OPTIONS) =>
  Object.entries(OPTIONS[question]).map(([id, text]) => ({ id, text }));

export const openSheet = (type: string, fields: object) => ({
  action: 'OPEN_BOTTOM_SHEET',
  actionData: { type, ...fields },
});

export const checkIn = (task: string) => ({
  action: 'ENDPOINT',
  actionData: { endpointUrl: 'growth/check-in', endpointType: 'POST', endpointBody: { task } },
});

/** The actions that open the questions about the customer's day. */
export function popUps(origin: string) {
  const picture = (name: string) => `${origin}/images/${name}.svg`;
  const animation = (name: string) => `${origin}/lottie-files/${name}.json`;
  const asking = (task: string, ctaText: string, ...more: { action: string }[]) => ({
    cta: { ctaText, actions: [checkIn(task), ...more] },
    analyticsData: { task },
  });

  const water = {
    title: 'Water',
    subTitle: 'How much have you had since you last told us?',
    image: picture('icons/drop'),
    text: 'glasses',
    maxCounterLimit: 12,
    toastMessage: 'That is plenty for one go.',
    showFinalScreen: true,
    actionTimeOut: 1000,
    finalScreenConfig: { title: 'Well done', subTitle: 'Every glass counts.', imageUrl: picture('icons/arrived') },
    ...asking('water', 'Save'),
  } satisfies Sent<typeof counterPopUp>;

  const since = { title: 'Since when?', list: optionsOf('since'), ...asking('since', 'Save') } satisfies Sent<
    typeof listingPopUp
  >;

  const complaints = {
    title: 'What bothers you today?',
    subTitle: 'Tick all that apply.',
    multiSelect: true,
    selectedText: 'Ticked',
    list: optionsOf('complaints'),
    ...asking('complaints', 'Next', openSheet('TASK_POPUP_LISTING', { data: since })),
  } satisfies Sent<typeof listingPopUp>;

  const sleep = {
    title: 'How did you sleep?',
    heroBannerImageUrl: picture('night-2'),
    displayGrid: true,
    gridList: optionsOf('sleep').map(({ id, text }, quality) => {
      const image = picture(`night-${quality}`);
      return { id, description: text, image, heroBannerImage: image };
    }),
    ...asking('sleep', 'Save'),
  } satisfies Sent<typeof heroBannerPopUp>;

  const mood = {
    title: 'How do you feel?',
    displayHeroBannerImage: false,
    lottieUrl: animation('hour-glass'),
    list: optionsOf('mood').map(({ id, text }) => ({
      id,
      text,
      image: picture(`face-${id}`),
      lottie: id === 'sad' ? animation('crying-face') : '',
    })),
    ...asking('mood', 'Save'),
  } satisfies Sent<typeof heroBannerPopUp>;

  return {
    water: openSheet('TASK_POPUP_COUNTER_BOTTOMSHEET', { data: water }),
    complaints: openSheet('TASK_POPUP_LISTING', { data: complaints }),
    sleep: openSheet('TASK_POPUP_LISTING_WITH_HERO_BANNER', { data: sleep }),
    mood: openSheet('TASK_POPUP_LISTING_WITH_HERO_BANNER', { data: mood }),
  };
}

/** The same as a back end with a bad day sends them. */
export const SPOILT_POP_UPS: ReturnType<typeof popUps> = {
  water: openSheet('TASK_POPUP_COUNTER_BOTTOMSHEET', {
    data: {
      title: ['Water'],
      image: 7,
      text: 'glasses',
      incrementBy: -1,
      maxCounterLimit: 'many',
      cta: { ctaText: 'Save', actions: 'save' },
    },
  }),
  complaints: openSheet('TASK_POPUP_LISTING', {
    data: {
      title: null,
      multiSelect: 'yes',
      list: [null, 'Headache', { text: {} }, { text: 'Hair fall', image: [] }],
      cta: 'Next',
    },
  }),
  sleep: openSheet('TASK_POPUP_LISTING_WITH_HERO_BANNER', {
    data: {
      title: 8,
      heroBannerImageUrl: 'night',
      displayGrid: true,
      gridList: [{ description: 'Well' }, { description: 'Well' }, 3],
    },
  }),
  mood: openSheet('TASK_POPUP_LISTING_WITH_HERO_BANNER', { data: 'mood' }),
};
