import type { ITaskSheet } from '../page/useTaskSheet';
import type { HabitTabPageData } from './habitHomeRequests';

/** What the habit home gives the page of each tab. */
export interface IHabitTabPageProps {
  pageData: HabitTabPageData;
  actions: { getHabitHomePageData: () => Promise<void> };
  /** Of the order that has just led here. */
  orderId: string;
  /** Of the load that the page came with. */
  state: { isAwaited?: boolean };
  /** The screen's, which outlasts a page that couldn't be loaded. */
  sheet: ITaskSheet;
  /** Its tab is the one shown. */
  isActive?: boolean;
  /** There is no other, and so no bar. */
  isSingleTab?: boolean;
}

/** A tab's page is made when it is first shown, so none of its widgets has to hold its request back. */
export const SHOWN_TAB_CONTEXT = { disableFetch: false };
