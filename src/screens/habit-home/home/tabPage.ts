import type { ITaskSheet } from '../page/useTaskSheet';
import type { HabitTabPageData } from './habitHomeRequests';

/** What the habit home gives the page of each tab. */
export interface IHabitTabPageProps {
  pageData: HabitTabPageData;
  actions: { getHabitHomePageData: (options?: { isQuiet: boolean }) => Promise<void> };
  /** Of the order that has just led here. */
  orderId: string;
  /** The screen's, since every load builds the pages anew. */
  sheet: ITaskSheet;
  /** Its tab is the one shown, or the only one. */
  isActive: boolean;
}

/** A tab's page is made when it is first shown, so none of its widgets has to hold its request back. */
export const SHOWN_TAB_CONTEXT = { disableFetch: false };
