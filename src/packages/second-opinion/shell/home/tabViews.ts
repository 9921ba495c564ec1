import { Consultations } from '../../chats/Consultations';
import { Experts } from '../../experts/Experts';
import { Questions } from '../../questions/Questions';
import type { ITabViews } from './homeTabs';

/** Each gets `isActive`; "experts" also gets the route's parameters as `params`. */
export const TAB_VIEWS: ITabViews = {
  questions: Questions,
  experts: Experts,
  chat: Consultations,
};
