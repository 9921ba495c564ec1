import type { Sent } from '@/core/shape';
import type { dailyThought } from '@/screens/habit-home/blocks/user-pieces/shapes';
import type { coachPage as pageShape } from '@/screens/habit-home/home/habitHomeRequests';
import type { concernList } from '@/screens/habit-home/treatment/plan/shape';

import { concernPills } from './concerns.ts';
import type { HabitVisit } from './visit.ts';
import { isSpoilt, picture, widget } from './visit.ts';

export const thoughtWidget = () =>
  widget('DAILY_THOUGHT', 'thought', {
    title: 'Thought of the day',
    description: 'Small steps count, as long as you take them every day.',
  } satisfies Sent<typeof dailyThought>);

const SPOILT = [
  null,
  widget('DAILY_THOUGHT', 'spoilt-thought', { title: 12, description: ['Go on'] }),
  widget('FEELING_CONFUSED', 'spoilt-help', { state: { title: null, image: 3, cta: 'Chat' } }),
];

function programmeWidgets(visit: HabitVisit) {
  const params = { path: 'WebPage', url: `${visit.origin}/habit/steps`, from: 'HABIT' };
  const state = {
    title: 'Your steps',
    description: 'Share them with me, and <b>every walk counts</b>.',
    image: picture(visit, 'icons/phone'),
    cta: { label: 'Share your steps', actionParams: { actionName: 'APP_NAV', params } },
  };
  return [
    // Only Zorvan's programme counts them.
    ...(visit.brand === 'ZV' ? [widget('FEELING_CONFUSED', 'steps', { ifApplyMarginHorizontal: true, state })] : []),
    widget('TREATMENT_PLAN_WIDGETS', 'plans', {
      concerns: concernPills(visit, 'plan'),
    } satisfies Sent<typeof concernList>),
  ];
}

/** What the tab "Coach" fetches. */
export function coachPage(visit: HabitVisit) {
  const hasProgramme = visit.day.tasks.length > 0;
  const state = {
    title: `Hi ${visit.customer.firstName || 'there'}, I am Sana`,
    description: hasProgramme
      ? 'I am your coach. <b>Ask me anything</b> about your routine.'
      : 'I am your coach. Your daily tasks begin <b>with your first order</b>.',
    image: picture(visit, 'people/dr-sana-qureshi'),
    cta: { label: 'Chat with your coach', actionParams: { actionName: 'OPEN_WHATSAPP_CHAT', params: {} } },
  };
  const widgets = [
    widget('FEELING_CONFUSED', 'coach', { ifApplyMarginHorizontal: true, state }),
    ...(hasProgramme ? programmeWidgets(visit) : []),
    ...(isSpoilt(visit) ? SPOILT : []),
    thoughtWidget(),
  ];
  return { pageData: { widgets } } satisfies Sent<typeof pageShape>;
}
