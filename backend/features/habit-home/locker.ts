import type { Sent } from '@/core/shape';
import type { lockerCard } from '@/screens/habit-home/blocks/locker-card/shapes';
import type { lockerPage as lockerRecord } from '@/screens/habit-home/pages/locker/lockerRecord';
import type { logButton } from '@/screens/habit-home/pages/LogButton/shape';

import type { Day } from '../../habits/days.ts';
import { taskOf } from '../../habits/days.ts';
import { REWARD, TASK_IDS } from '../../habits/routines.ts';
import { isOfToday, logsOf } from './logs.ts';
import type { HabitVisit } from './visit.ts';
import { isSpoilt, picture, viewed, widget } from './visit.ts';

const DAY_LOGGED = 'Day logged';

export const isDayLogged = (day: Day): boolean => day.logs.some((log) => log.title === DAY_LOGGED && isOfToday(log));

export const logDay = (day: Day): void => void day.logs.unshift({ at: new Date(), title: DAY_LOGGED });

function card(visit: HabitVisit) {
  const images = { arrowUp: picture(visit, 'fold-up'), arrowDown: picture(visit, 'fold-down') };
  const row = (label: string, amount: number) => ({ id: label, title: { text: label }, amount: { text: `${amount}` } });
  const group = (label: string, rows: [string, number][]) => {
    const total = rows.reduce((sum, [, amount]) => sum + amount, 0);
    return {
      id: label,
      header: { ...row(label, total), title: { text: label, variant: 'body-base-bold' }, isHeader: true, images },
      data: rows.map((entry) => row(...entry)),
    };
  };
  const logs = logsOf(visit);
  const ofToday = logs.filter(isOfToday).length;
  const reward = taskOf(visit.day, TASK_IDS.reward)?.status === 'COMPLETED' ? REWARD : 0;
  return {
    title: { text: 'What you have earned', image: picture(visit, 'icons/wallet') },
    subTitle: { text: 'Points go <b>straight into your wallet</b>' },
    stylesConfig: { marginTop: 2 },
    data: [
      group('Points for tasks', [["The day's reward", reward]]),
      group('Logs', [
        ['Today', ofToday],
        ['Earlier', logs.length - ofToday],
      ]),
    ],
  } satisfies Sent<typeof lockerCard>;
}

function button({ day }: HabitVisit) {
  const successText = 'Logged for today';
  return {
    text: isDayLogged(day) ? successText : 'Log my day',
    successText,
    isEnabled: !isDayLogged(day),
    firstAction: { action: 'ENDPOINT', actionData: { endpointType: 'POST', endpointUrl: 'growth/log-day' } },
    config: { buttonContainer: { marginHorizontal: 16, marginVertical: 16 } },
  } satisfies Sent<typeof logButton>;
}

const SPOILT = [
  null,
  widget('LOCKER_CARD', 'spoilt-card', {
    title: 'Locker',
    subTitle: { text: 5, variant: {} },
    stylesConfig: { marginTop: 1 },
    data: [
      null,
      { header: 3, data: [null, { title: { text: 'A spoilt row', color: 7 }, amount: [] }] },
      { data: 'none' },
    ],
  }),
  widget('LOG_BUTTON', 'spoilt-button', { text: {}, image: 1, isEnabled: 'no', firstAction: 'ENDPOINT', config: null }),
];

export function lockerPage(visit: HabitVisit) {
  const page = {
    pageData: [widget('LOCKER_CARD', 'earned', card(visit)), widget('LOG_BUTTON', 'log-day', button(visit))],
    confetti: { lottie: `${visit.origin}/lottie-files/page-confetti.json` },
    analyticsData: viewed('Locker Viewed'),
  } satisfies Sent<typeof lockerRecord>;
  return isSpoilt(visit) ? { ...page, pageData: [...SPOILT, ...page.pageData], confetti: { speed: 'fast' } } : page;
}
