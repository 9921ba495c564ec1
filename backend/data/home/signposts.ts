interface Signpost {
  title: string;
  description: string;
  icon: string;
  /** The words on its button, and what that does. */
  label: string;
  actionParams: { actionName: string; params: object };
}

const signpost = (origin: string, identifier: string, { icon, label, actionParams, ...texts }: Signpost) => ({
  type: 'FEELING_CONFUSED',
  identifier,
  data: {
    props: {
      ifApplyMarginHorizontal: true,
      state: { ...texts, image: `${origin}/images/icons/${icon}.svg`, cta: { label, actionParams } },
    },
  },
});

/** The way to the cart of a prescription. */
export const prescriptionCard = (origin: string, scheduleToken: string) =>
  signpost(origin, 'prescription', {
    title: 'Your prescription is ready',
    description: 'Your doctor has put a plan together for you.',
    icon: 'prescription',
    label: 'See my plan',
    actionParams: {
      actionName: 'APP_NAV',
      params: { path: 'RxCartAppInterstitial', scheduleToken, source: 'Home' },
    },
  });

/** The way back to the report of a self-assessment. */
export const reportCard = (origin: string, formId: string) =>
  signpost(origin, 'report', {
    title: 'Your report',
    description: 'What your answers say, and what helps.',
    icon: 'test',
    label: 'See my report',
    actionParams: { actionName: 'APP_NAV', params: { path: 'SelfAssessmentReport', formId } },
  });

/** The ways into the onboarding flows. */
export const flowCards = (origin: string) => [
  signpost(origin, 'flow-welcome', {
    title: 'New here?',
    description: 'A few questions, and we know where to begin.',
    icon: 'tips',
    label: 'Take the tour',
    actionParams: { actionName: 'START_ON_BOARDING', params: { type: 'welcome' } },
  }),
  signpost(origin, 'flow-goals', {
    title: 'Small steps, every day',
    description: 'Choose your goals, and we will remind you.',
    icon: 'calendar',
    label: 'Choose goals',
    actionParams: { actionName: 'START_ON_BOARDING', params: { type: 'goals' } },
  }),
];
