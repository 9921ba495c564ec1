import type { SOCta } from '../soCta';
import { SO_EVENT_NAMES as EVENT } from './eventNames';
import { trackEvent } from './useAnalytics';

type Id = string | number;

interface IPost {
  id?: Id;
  title?: string;
  category?: string;
}

export interface IQuestionActionProperties {
  addedBy: string;
  addedByDisplayName?: string;
  questionId: string;
  title?: string;
  category?: string;
}

export interface IQuestionViewedProperties extends IPost {
  answered: boolean;
  answeredByName: string;
  answeredById: Id;
  questionCtaState: string;
  selfQuestion: boolean;
}

const trackSubmit = ({ title, category }: IPost) => trackEvent(EVENT.ASK_QUESTION_SUBMIT, { title, category });

const TRACKERS = {
  trackQuestionsViewed: () => trackEvent(EVENT.QUESTIONS_VIEWED),
  trackQuestionCategorySelected: (category: string) => trackEvent(EVENT.CATEGORY_SELECTED, { category }),
  trackFilterSelected: (choice: { filter: string; value: string }) => trackEvent(EVENT.FILTER_SELECTED, choice),
  trackFilterClicked: (choice: { filter: string }) => trackEvent(EVENT.FILTER_CLICKED, choice),
  trackQuestionBookMarked: (question: IQuestionActionProperties) => trackEvent(EVENT.QUESTION_BOOKMARKED, question),
  trackQuestionShared: (question: IQuestionActionProperties) => trackEvent(EVENT.QUESTION_SHARED, question),
  trackQuestionLiked: (question: IQuestionActionProperties) => trackEvent(EVENT.QUESTION_LIKED, question),
  trackAutoSuggestionsClicked: ({ title, id }: IPost) => trackEvent(EVENT.AUTO_SUGGESTION_CLICKED, { title, id }),
  trackAskAQuestion: () => trackEvent(EVENT.ASK_QUESTION_CLICKED),
  trackNewPost: () => trackEvent(EVENT.NEW_POST_CLICKED),
  trackAskQuestionSubmit: trackSubmit,
  trackNewPostSubmit: trackSubmit,
  trackQuestionViewed: (question: IQuestionViewedProperties) => trackEvent(EVENT.QUESTION_VIEWED, question),
  trackQuestionClicked: ({ id, title, category }: IPost, source: string) =>
    trackEvent(EVENT.QUESTION_CLICKED, { id, title, category, source }),
  trackMyBookmarksViewed: () => trackEvent(EVENT.MY_BOOKMARKS_VIEWED),
  trackMyQuestionsViewed: () => trackEvent(EVENT.MY_QUESTIONS_VIEWED),
  trackAnswerQuestionClicked: (id: Id) => trackEvent(EVENT.ANSWER_QUESTION_CLICKED, { id }),
  trackAnswerSubmitted: ({ questionId = '', answer = '' }: { questionId?: Id; answer?: string }) =>
    trackEvent(EVENT.ANSWER_QUESTION_SUBMITTED, { questionId, answer }),
  trackAskQuestionView: () => trackEvent(EVENT.ASK_QUESTION_VIEWED),
  trackNewPostView: () => trackEvent(EVENT.NEW_POST_VIEWED),
  trackAnswerLike: ({ id }: IPost) => trackEvent(EVENT.ANSWER_LIKED, { answerId: id }),
  trackReplyLike: ({ id }: IPost) => trackEvent(EVENT.REPLY_LIKED, { answerId: id }),
  trackReplyClick: ({ id }: IPost) => trackEvent(EVENT.REPLY_CLICKED, { answerId: id }),
  trackReplySubmit: ({ id }: IPost, replyText: string) =>
    trackEvent(EVENT.REPLY_SUBMITTED, { answerId: id, replyText }),
  trackCtaClicked: ({ label, actionData }: SOCta, source: string) =>
    trackEvent(EVENT.DOCTOR_CTA_CLICKED, { 'CTA Text': label, doctorId: actionData?.doctorId, source }),
  trackPostView: ({ id, title, category }: IPost) => trackEvent(EVENT.POST_VIEWED, { id, title, category }),
  trackSearchViewed: (source: string) => trackEvent(EVENT.SEARCH_VIEWED, { source }),
};

/** The functions never change, so an effect may depend on them. */
export const useQuestionsAnalytics = () => TRACKERS;
