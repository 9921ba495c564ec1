import { API_URL } from '@/config/apiUrl';
import { appAction } from '@/core/actions';
import { logError } from '@/core/errors/logError';
import { filledText, flag, list, needed, orElse, record, type Shaped, text } from '@/core/shape';
import { callAPI } from '@/session/api';
import { fetchAnswer } from '@/widgets/data';
import { loadWidgets } from '@/widgets/lazyWidget';
import { widgetNode } from '@/widgets/pageShapes';

import { pageViewEvent } from '../page/usePageViewEvent';

/** Each kind of tab reads its own fields of it. */
const tabPageData = record({
  onMountEvents: list(appAction),
  widgets: list(widgetNode),

  // The coach
  apiConfig: record({ method: text, url: text }),

  // The daily tasks
  analyticsData: pageViewEvent,
  /** For the lists of tasks. */
  reloadHomePage: flag,
  enableReminder: flag,
  previousDayDate: text,
  /** The customer's id at the health-data service. */
  patientId: text,
  sendRookData: flag,
});

const habitHomeTab = record({
  id: orElse(text, ''),
  key: filledText,
  /** The route name of its page. */
  type: text,
  title: orElse(filledText, 'Some title'),
  pageData: orElse(tabPageData, {}),
});

export const habitHomeData = record({ tabs: needed(list(habitHomeTab)) });
export const coachPage = record({ pageData: needed(record({ widgets: needed(list(widgetNode)) })) });

type HabitHomeData = Shaped<typeof habitHomeData>;
export type HabitHomeTab = Shaped<typeof habitHomeTab>;
export type HabitTabPageData = HabitHomeTab['pageData'];

export async function fetchHabitHome(): Promise<HabitHomeData> {
  const home = habitHomeData((await fetchAnswer(API_URL.GROWTH_HOME, {})).data);
  if (!home?.tabs.length) throw new Error('The answer holds no habit page.');
  await loadWidgets(home.tabs.flatMap(({ pageData }) => pageData.widgets ?? []));
  return home;
}

export async function fetchCoachWidgets({ url = '', method = '' }: HabitTabPageData['apiConfig'] = {}) {
  const answer = url ? await callAPI(url, method) : undefined;
  const page = answer?.isError ? undefined : coachPage(answer?.data);
  if (page) return page.pageData.widgets;
  const failure = new Error('The coach page could not be had.');
  logError(failure);
  throw failure;
}
