/*
 * Gathers the analytics reporters of two chats, the consultation's intake and the self-assessment,
 * each behind a hook. Both sets are built once when the module loads, so a hook returns the same
 * object on every render and its functions can be passed on without causing new effects. Some
 * reporters come from reporterOf, while others shape their properties here before they trigger.
 */
import { analytics, EVENT_MAP, reporterOf } from '@/utils/analytics';

const COMMS_DA_TRACKING = {
  onCommsDaViewed: reporterOf(EVENT_MAP.COMMS_DA_VIEWED),
  onCommsDaCategorySelected: reporterOf(EVENT_MAP.COMMS_DA_CATEGORY_SELECTED),
  onCommsDaQuestion: reporterOf(EVENT_MAP.COMMS_DA_QUESTION),
  onCommsDaLanguage: reporterOf(EVENT_MAP.COMMS_DA_LANGUAGE),
  onCommsDaInstantSelected: reporterOf(EVENT_MAP.COMMS_DA_INSTANT_SELECTED),
  onCommsDaBottomSheetOpen: reporterOf(EVENT_MAP.COMMS_DA_BOTTOM_SHEET_OPEN),
  onCommsDaLanguageChanged: reporterOf(EVENT_MAP.COMMS_DA_LANGUAGE_CHANGED),
  onCommsDaScheduleSubmit: reporterOf(EVENT_MAP.COMMS_DA_SCHEDULE_SUBMIT),
  onCommsDaImageUploadViewed: reporterOf(EVENT_MAP.COMMS_DA_IMAGE_FLOW_VIEWED),
  onCommsDaImageUploadInitiated: reporterOf(EVENT_MAP.COMMS_DA_IMAGE_UPLOAD_INITIATED),
  onCommsDaImageUploadSubmitClicked: reporterOf(EVENT_MAP.COMMS_DA_IMAGE_UPLOAD_SUBMIT_CLICKED),
  onCommsDaImageUploadSuccess: reporterOf(EVENT_MAP.COMMS_DA_IMAGE_UPLOAD_SUCCESS),
};

/** The events of the consultation's intake. */
export const useCommsDATracking = () => COMMS_DA_TRACKING;

/**
 * Goes to analytics as it is, so the field names here are also the names of the event's
 * properties.
 */
interface IUndoneAnswer {
  question?: string;
  answer: readonly unknown[];
  option: readonly unknown[];
}

const COMMS_SA_TRACKING = {
  // Takes no parameter, so whatever a caller hands over, such as a press event, doesn't reach
  // analytics.
  onSelfAssessmentOpen: () => analytics.trigger(EVENT_MAP.SA_CHAT_OPEN),
  onSelfAssessmentNameSubmitted: (name?: string) => analytics.trigger(EVENT_MAP.SA_NAME_SUBMITTED, { name }),
  onSelfAssessmentCategorySelectionViewed: () => analytics.trigger(EVENT_MAP.SA_CATEGORY_VIEWED),
  // Does two things: triggers the event and then pushes the category under form, apart from the
  // event's own properties.
  onSelfAssessmentCategorySelected(category: string) {
    analytics.trigger(EVENT_MAP.SA_CATEGORY_SUBMITTED, { category });
    analytics.push({ form: { category } });
  },
  onSelfAssessmentQuestion: reporterOf(EVENT_MAP.SA_QUESTION),
  onSelfAssessmentBasicDetails: reporterOf(EVENT_MAP.SA_BASIC_DETAILS),
  onSelfAssessmentQuestionUndo: (undone: IUndoneAnswer) => analytics.trigger(EVENT_MAP.SA_QUESTION_UNDO, undone),
  onSelfAssessmentSubmit: (category: string) => analytics.trigger(EVENT_MAP.SA_SUBMITTED, { category }),
};

/** The events of the self-assessment. */
export const useCommsSATracking = () => COMMS_SA_TRACKING;
