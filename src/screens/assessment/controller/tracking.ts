import { analytics } from '@/utils/analytics';

const fires =
  <Key extends string>(key: Key) =>
  (properties?: Parameters<typeof analytics.trigger<Key>>[1]): void =>
    analytics.trigger(key, properties);

const COMMS_DA_TRACKING = {
  onCommsDaViewed: fires('COMMS_DA_VIEWED'),
  onCommsDaCategorySelected: fires('COMMS_DA_CATEGORY_SELECTED'),
  onCommsDaQuestion: fires('COMMS_DA_QUESTION'),
  onCommsDaLanguage: fires('COMMS_DA_LANGUAGE'),
  onCommsDaInstantSelected: fires('COMMS_DA_INSTANT_SELECTED'),
  onCommsDaBottomSheetOpen: fires('COMMS_DA_BOTTOM_SHEET_OPEN'),
  onCommsDaLanguageChanged: fires('COMMS_DA_LANGUAGE_CHANGED'),
  onCommsDaScheduleSubmit: fires('COMMS_DA_SCHEDULE_SUBMIT'),
  onCommsDaImageUploadViewed: fires('COMMS_DA_IMAGE_FLOW_VIEWED'),
  onCommsDaImageUploadInitiated: fires('COMMS_DA_IMAGE_UPLOAD_INITIATED'),
  onCommsDaImageUploadSubmitClicked: fires('COMMS_DA_IMAGE_UPLOAD_SUBMIT_CLICKED'),
  onCommsDaImageUploadSuccess: fires('COMMS_DA_IMAGE_UPLOAD_SUCCESS'),
};

/** The events of the consultation's intake. */
export const useCommsDATracking = () => COMMS_DA_TRACKING;

interface IUndoneAnswer {
  question?: string;
  answer: readonly unknown[];
  option: readonly unknown[];
}

const COMMS_SA_TRACKING = {
  onSelfAssessmentOpen: () => analytics.trigger('SA_CHAT_OPEN', {}),
  onSelfAssessmentNameSubmitted: (name?: string) => analytics.trigger('SA_NAME_SUBMITTED', { name }),
  onSelfAssessmentCategorySelectionViewed: () => analytics.trigger('SA_CATEGORY_VIEWED', {}),
  onSelfAssessmentCategorySelected(category: string) {
    analytics.trigger('SA_CATEGORY_SUBMITTED', { category });
    analytics.push({ form: { category } });
  },
  onSelfAssessmentQuestion: fires('SA_QUESTION'),
  onSelfAssessmentBasicDetails: fires('SA_BASIC_DETAILS'),
  onSelfAssessmentQuestionUndo: (undone: IUndoneAnswer) => analytics.trigger('SA_QUESTION_UNDO', { ...undone }),
  onSelfAssessmentSubmit: (category: string) => analytics.trigger('SA_SUBMITTED', { category }),
};

/** The events of the self-assessment. */
export const useCommsSATracking = () => COMMS_SA_TRACKING;
