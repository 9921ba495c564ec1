import { widget } from '../features/habit-home/visit.ts';

const card = {
  headerData: { title: 'Your programme', description: ['Keep it up'], iconUrl: 4, titleColor: 'greenish' },
  rewardsData: [null, { title: 'Tasks', value: 6, description: {}, iconUrl: [] }],
  listData: 'A plan',
  cardListData: [7, { id: {}, text: 'Log your day', label: 'Log', action: 3, lumoTaskData: 'log', cardBgColor: 1 }],
  noOfColumns: 'two',
  circularProgressHeader: { text: [], value: 'half', showProgressIndicator: 'yes' },
  taskListData: [null, { id: {}, title: 'Massage', button: [], status: 4 }],
  carousel: { carouselStyle: { height: 'tall' } },
  productCards: [
    null,
    {
      card: { gradient: { colors: ['#FFFFFF', 3], start: 'top' } },
      data: { title: 'Serum', pricing: 'free' },
      button: 1,
    },
  ],
  bgColor: '#F3F3F3',
  habitCardConfig: { opacity: 'half' },
  label: { text: 'Open' },
  analytics: null,
  nativeIds: [],
};

/** With missing, null and wrongly typed fields. */
export const BROKEN_HABIT_CARDS = [
  widget('HABIT_CARD', 'spoilt-habit-card', { data: card }),
  widget('HABIT_CARD', 'empty-habit-card', { data: null }),
  widget('SLIDER', 'spoilt-growth', {
    Slide: 'GROWTH_TRACKER',
    data: [null, { image: 5, title: 'Small steps', subText: {}, ctaButtonText: ['Go'], ctaStylesConfig: 'blue' }],
  }),
  widget('WELLNESS_COACH', 'spoilt-coach', {
    data: { title: 'Your coach', subTitle: null, doctorImage: {}, ctaButtonText: 'Chat', phoneNumber: [], bgColor: 2 },
  }),
];
