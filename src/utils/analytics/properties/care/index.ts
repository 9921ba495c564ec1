/*
 * Joins the builders of the care modules into one table from event key to builder, so a lookup by
 * key gives the function that turns event data and the data layer into reported properties. Most
 * entries are direct references, and several keys lead to the same function because their modules
 * export it under more than one name. `satisfies` checks every entry against the builder type yet
 * keeps the exact keys and each builder's own data type for users of the table. `growthProperties`
 * and `habitProperties` are re-exported beside the table and have no key in it.
 */
import type { PropertyBuilders } from '../types';
import * as account from './account';
import { processSelfAssessmentReport, type ReportSeen } from './assessmentReport';
import * as assessments from './assessments';
import * as consultations from './consultations';
import * as diagnosis from './diagnosis';
import * as engagement from './engagement';
import * as intakeChat from './intakeChat';
import { orderSummaryProperties } from './orderSummary';
import * as paymentPartners from './paymentPartners';
import * as recommendations from './recommendations';
import * as treatmentPlan from './treatmentPlan';

export { growthProperties, habitProperties } from './engagement';

/** Events of consultations, forms, habits and the account. */
export const CARE_BUILDERS = {
  CONSULT_CLICKED: consultations.processConsultClicked,
  FORM_CLICKED_LUMO: consultations.processFromLUMOViewed,
  CART_APPOINTMENT_CARD_SHOWN: consultations.processAppointmentCardShownPayload,
  CART_APPOINTMENT_CARD_CLICKED: consultations.processAppointmentCardClickPayload,
  COMMS_CONSULT_STATE_CARD: consultations.processCommsConsultStateCard,
  COMMS_CONSULT_CARD_CTA_CLICKED: consultations.processCommsConsultCardCTAClicked,
  COMMS_EDIT_APPT_CLICKED: consultations.processCommsEditApptClicked,
  COMMS_EDIT_APPT_ACTION_CLICKED: consultations.processCommsEditApptActionClicked,
  COMMS_RESCHEDULE_CONFIRMED: consultations.processCommsRescheduleConfirmed,
  COMMS_CONSULT_SECTION_VIEWED: consultations.processCommsSectionViewed,
  COMMS_DA_CLICKED: consultations.processCommsDaClicked,
  COMMS_FORM_CLICKED: consultations.processCommsFormClicked,
  COMMS_CONSULT_TRACKER_CLICKED: consultations.processCommsConsultTrackerClicked,
  COMMS_PAST_PRESCRIPTIONS_CLICKED: consultations.processCommsPastPrescriptionsClicked,
  COMMS_POP_UP_VIEWED: consultations.processCommsPopUpViewed,
  COMMS_POP_UP_CTA_CLICKED: consultations.processCommsPopUpCTAClicked,
  COMMS_POP_UP_CLOSED: consultations.processCommsPopUpClosed,

  COMMS_DA_VIEWED: intakeChat.processCommsDaViewed,
  COMMS_DA_CATEGORY_SELECTED: intakeChat.processCommsDaCategorySelected,
  COMMS_DA_QUESTION: intakeChat.processCommsDaQuestion,
  COMMS_DA_LANGUAGE: intakeChat.processCommsDaLanguage,
  COMMS_DA_INSTANT_SELECTED: intakeChat.processCommsDaInstantSelected,
  COMMS_DA_LANGUAGE_CHANGED: intakeChat.processCommsDaLanguageChanged,
  COMMS_DA_BOTTOM_SHEET_OPEN: intakeChat.processCommsDaBottomSheetOpen,
  COMMS_DA_SCHEDULE_SUBMIT: intakeChat.processCommsDaScheduleSubmit,
  COMMS_DA_IMAGE_FLOW_VIEWED: intakeChat.processCommsDaImageUploadViewed,
  COMMS_DA_IMAGE_UPLOAD_INITIATED: intakeChat.processCommsDaImageUploadInitiated,
  COMMS_DA_IMAGE_UPLOAD_SUBMIT_CLICKED: intakeChat.processCommsDaImageUploadSubmitClicked,
  COMMS_DA_IMAGE_UPLOAD_SUCCESS: intakeChat.processCommsDaImageUploadSuccess,

  SA_CHAT_OPEN: assessments.processSelfAssessmentViewed,
  SA_NAME_SUBMITTED: assessments.processSelfAssessmentUserName,
  SA_CATEGORY_SUBMITTED: assessments.processSelfAssessmentCategory,
  SA_QUESTION: assessments.processSelfAssessmentQuestions,
  SA_BASIC_DETAILS: assessments.processSelfAssessmentBasicDetails,
  SA_SUBMITTED: assessments.processSelfAssessmentSubmitted,
  FORM_VIEWED: assessments.processFormViewed,
  FORM_STARTED: assessments.processFormStarted,
  MINI_ASSESSMENT_COMPLETE: assessments.processMiniAssessmentComplete,
  // Wrapped because `processSelfAssessmentReport` takes a third argument, which a builder called
  // with data and data layer alone would leave undefined. The wrapper fixes it to true for this
  // event. `data` is annotated by hand so that the table keeps `ReportSeen` as this event's data
  // type, while `dataLayer` gets its type from the `satisfies` clause at the end. Replacing the
  // wrapper with a direct reference would drop the flag.
  SA_REPORT_SEEN: (data: ReportSeen, dataLayer) => processSelfAssessmentReport(data, dataLayer, true),

  FORM_PLAN_VIEWED: treatmentPlan.processFormPlanViewed,
  FORM_PLAN_PRODUCT_REMOVED: treatmentPlan.processFormPlanProductRemoved,
  FORM_PLAN_ATC: treatmentPlan.processFormPlanATC,
  FORM_PLAN_APPOINTMENT_CARD_SHOWN: treatmentPlan.processFormPlanAppointmentCardShown,
  FORM_PLAN_PLACE_ORDER_CLICKED: treatmentPlan.processFormPlaceOrderClicked,
  FORM_PRESCRIPTION_VIEWED: treatmentPlan.processFormPrescriptionViewed,
  PRODUCT_INFO_CLICKED: treatmentPlan.processFormPlanProductInfoCardClicked,
  FORM_PLAN_TO_PDP: treatmentPlan.processFormPlanToPDP,

  MINI_ASSESSMENT_CARD_VIEWED: diagnosis.processDiagnosisEntrypointViewed,
  MINI_ASSESSMENT_CARD_CLICKED: diagnosis.processDiagnosisEntrypointClicked,
  DIAGNOSIS_CARD_VIEWED: diagnosis.processDiagnosisCardViewed,
  DIAGNOSIS_CARD_CLICKED: diagnosis.processDiagnosisCardClicked,
  DIAGNOSIS_BOTTOM_SHEET_CLICKED: diagnosis.processBottomSheetCTAClicked,

  NAV_ICON_CLICKED: engagement.processNavIconClicked,
  LOAD_MORE_CLICKED: engagement.proccessLoadMoreClicked,
  QUESTION_ASKED: engagement.processQuestionAsked,
  NOTIFY_ME: engagement.processNotifyMeClicked,
  NOTIFY_ME_DONE: engagement.processNotifyMeDone,
  APP_RATING_MODAL_SEEN: engagement.processVotingModalOpen,
  APP_RATING_SUBMITTED: engagement.processVoteClick,
  APP_RATING_CTA_CLICKED: engagement.processRatingClick,
  DEVICE_CONNECTION_COMPLETE: engagement.processDeviceConnectionComplete,
  VIDEO_OPENED: engagement.processVideoOpened,
  TRUST_CARD_SYNC: engagement.processTrustCardSyncPayload,
  BYOK_TOGGLE_CLICKED: engagement.processByokToggleClicked,
  BYOK_MILESTONE_UNLOCKED: engagement.processMilestoneUnlocked,

  PERSONALIZED_CARD_CLICKED: recommendations.processPersonalizedCardClicked,
  PERSONALIZED_CARD_VIEWED: recommendations.processPersonalizedCardViewed,
  RECO_CAROUSEL_VIEWED: recommendations.processRecoCarouselViewed,
  PERZ_CAROUSEL_ATC: recommendations.processRecoATCClick,
  RECOMMENDEDATIONS_VIEWED: recommendations.processRecommendationsViewed,

  ORDER_SUMMARY_VIEWED: orderSummaryProperties,
  TWID_METHOD_SELECTED: paymentPartners.processTwidRewardSelected,
  TWID_PAYMENT_FAILURE: paymentPartners.processTwidRewardFailure,
  ADDRESS_SELECTED: paymentPartners.processAddressSelected,
  ADD_ADDRESS_CLICKED: paymentPartners.processAddAddressClicked,

  DELETE_PROFILE_CLICKED: account.processDeleteProfileClicked,
  DELETE_REASON_VIEWED: account.processDeleteReasonView,
  DELETE_CONFIRMATION_VIEWED: account.processDeleteConfirmationView,
  DELETION_CONFIRM: account.processDeleteConfirmDeletion,
} satisfies PropertyBuilders;
