const CARDS = [
  ['welcome', 'New here?', 'A few questions, and we know where to begin.', 'Take the tour', 'tips'],
  ['goals', 'Small steps, every day', 'Choose your goals, and we will remind you.', 'Choose goals', 'calendar'],
] as const;

/** A card for each onboarding flow. */
export const flowCards = (origin: string) =>
  CARDS.map(([type, title, description, label, icon]) => ({
    type: 'FEELING_CONFUSED',
    identifier: `flow-${type}`,
    data: {
      props: {
        ifApplyMarginHorizontal: true,
        state: {
          title,
          description,
          image: `${origin}/images/icons/${icon}.svg`,
          cta: { label, actionParams: { actionName: 'START_ON_BOARDING', params: { type } } },
        },
      },
    },
  }));
