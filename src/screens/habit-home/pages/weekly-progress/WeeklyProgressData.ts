import { iconUrl } from '@/config/origins';
import { EState } from '@/shared/habits/HabitTask';

const WEEK = [
  { day: 'Mon', date: '1 Jan', state: EState.INACTIVE, progress: 0 },
  { day: 'Tue', date: '2 Jan', state: EState.COMPLETED, progress: 100 },
  { day: 'Wed', date: '3 Jan', state: EState.MISSED, progress: 0 },
  { day: 'Thu', date: '4 Jan', state: EState.COMPLETED, progress: 100 },
  { day: 'Fri', date: '5 Jan', state: EState.INCOMPLETE, progress: 67 },
  { day: 'Sat', date: '6 Jan', state: EState.COMPLETED, progress: 100 },
  { day: 'Sun', date: '7 Jan', state: EState.INCOMPLETE, progress: 33 },
].map((day, index, days) => ({ ...day, id: String(index + 1), active: index === days.length - 1 }));

const TASKS = [
  ['Take your vitamins', 'After breakfast, with a glass of water.'],
  ['Massage your scalp', 'Two minutes, in small circles.'],
  ['Apply your serum', 'Before you go to bed.'],
] as const;

function cardsOf({ state, progress }: (typeof WEEK)[number]) {
  if (state === EState.INACTIVE) return [];
  const done = Math.round((TASKS.length * progress) / 100);
  return TASKS.map(([title, description], index) => ({
    id: String(index + 1),
    title: { text: title },
    description: { text: description },
    image: iconUrl('prescription'),
    button: { text: 'Mark as done', icon: iconUrl('arrived') },
    success: { text: 'Done', icon: iconUrl('arrived'), bgColor: '#EEF9F1' },
    status: index < done ? EState.COMPLETED : state,
    cardAction: { action: '', actionData: {}, analyticsData: {} },
  }));
}

/** A week in the form in which the back end is to send it. No customer sees any of it. */
export const WeeklyProgressData = {
  banner: { banner: iconUrl('gift'), image: '', title: 'Your week' },
  pageHeader: {
    weeklyProgress: WEEK,
    otherDetails: { text1: 'Tasks of Sunday, 7 Jan', text2: '₹10', icon: iconUrl('wallet') },
  },
  cardListData: Object.fromEntries(WEEK.map((day) => [day.id, cardsOf(day)])),
  analytics: { event: '', eventData: {} },
};
