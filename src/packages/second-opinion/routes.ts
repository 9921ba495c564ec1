import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

/** Each wraps its view in `AppLayoutLocal`, which draws the header. */
export const SCREENS = {
  SECOND_OPINION: {
    name: 'SecondOpinion',
    place: 'both',
    getComponent: lazyScreen(() =>
      import('./shell/home/SecondOpinion').then(({ SecondOpinionScreen }) => SecondOpinionScreen),
    ),
  },
  QUESTION_WITH_ANSWER: {
    name: 'SOQuestion',
    getComponent: lazyScreen(() =>
      import('./question/QuestionWithAnswer').then(({ QuestionWithAnswerScreen }) => QuestionWithAnswerScreen),
    ),
  },
  MY_BOOKMARKS: {
    name: 'SOBookmarks',
    getComponent: lazyScreen(() =>
      import('./questions/own/MyBookmarks').then(({ MyBookmarksScreen }) => MyBookmarksScreen),
    ),
  },
  MY_QUESTIONS: {
    name: 'SOMyQuestions',
    getComponent: lazyScreen(() =>
      import('./questions/own/MyQuestions').then(({ MyQuestionsScreen }) => MyQuestionsScreen),
    ),
  },
} satisfies Record<string, IRoute>;

export const routes: readonly IRoute[] = Object.values<IRoute>(SCREENS).map((route) => ({
  ...route,
  otherOptions: { ...route.otherOptions, headerShown: false },
}));
