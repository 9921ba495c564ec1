/** The way to the cart of a prescription. */
export const prescriptionCard = (origin: string, scheduleToken: string) => ({
  type: 'FEELING_CONFUSED',
  identifier: 'prescription',
  data: {
    props: {
      ifApplyMarginHorizontal: true,
      state: {
        title: 'Your prescription is ready',
        description: 'Your doctor has put a plan together for you.',
        image: `${origin}/images/icons/prescription.svg`,
        cta: {
          label: 'See my plan',
          actionParams: {
            actionName: 'APP_NAV',
            params: { path: 'RxCartAppInterstitial', scheduleToken, source: 'Home' },
          },
        },
      },
    },
  },
});
