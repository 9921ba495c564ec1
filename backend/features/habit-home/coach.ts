import type { HabitVisit } from './visit.ts';
import { isSpoilt, picture, widget } from './visit.ts';

export const thoughtWidget = () =>
  widget('DAILY_THOUGHT', 'thought', {
    title: 'Thought of the day',
    description: 'Small steps count, as long as you take them every day.',
  });

const SPOILT = [
  null,
  widget('DAILY_THOUGHT', 'spoilt-thought', { title: 12, description: ['Go on'] }),
  widget('FEELING_CONFUSED', 'spoilt-help', { state: { title: null, image: 3, cta: 'Chat' } }),
];

/** What the tab "Coach" fetches. */
export function coachPage(visit: HabitVisit) {
  const hasProgramme = visit.day.tasks.length > 0;
  const state = {
    title: `Hi ${visit.customer.firstName}, I am Sana`,
    description: hasProgramme
      ? 'I am your coach. <b>Ask me anything</b> about your routine.'
      : 'I am your coach. Your daily tasks begin <b>with your first order</b>.',
    image: picture(visit, 'people/dr-sana-qureshi'),
    cta: { label: 'Chat with your coach', actionParams: { actionName: 'OPEN_WHATSAPP_CHAT', params: {} } },
  };
  const widgets = [
    widget('FEELING_CONFUSED', 'coach', { ifApplyMarginHorizontal: true, state }),
    ...(isSpoilt(visit) ? SPOILT : []),
    thoughtWidget(),
  ];
  return { pageData: { widgets } };
}
