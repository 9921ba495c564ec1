import { appAction } from '@/core/actions';
import {
  address,
  anyRecord,
  anything,
  count,
  filledText,
  flag,
  identifier,
  list,
  needed,
  number,
  openRecord,
  record,
  type Shaped,
  table,
  text,
} from '@/core/shape';

export type OptionId = Shaped<typeof identifier>;
export type FormId = Shaped<typeof identifier>;

const link = record({ action: text, appNavigationData: anyRecord });

/** What a control hands over: a chosen option, or a value as text. */
const answerRecord = openRecord({ option: identifier, text, category: text, isNavigation: flag, link });
export type IAnswerRecord = Shaped<typeof answerRecord>;

const formOption = openRecord({
  option: needed(identifier),
  text,
  htmlText: text,
  subText: text,
  htmlSubText: text,
  image: address,
  checkboxImage: address,
  icon: address,
  category: text,
  appointment_category: text,
  /** Chosen in advance. */
  isSelected: flag,
  isChecked: flag,
  /** Leads to another screen, in place of answering. */
  isNavigation: flag,
  link,
});
export type FormOption = Shaped<typeof formOption>;

const formAction = record({ action: text, actionData: anyRecord });
export type IFormAction = Shaped<typeof formAction>;
const formEvent = record({ eventName: text, eventData: anyRecord });
export type IFormEvent = Shaped<typeof formEvent>;

const CHAT_FIELDS = {
  questionMessage: record({ messages: list(text), doctorIcon: address }),
  uiType: text,
  /** The id that a typed or control-made answer carries. */
  option: number,
  textType: text,
  category: text,
  percentageCompletion: number,
  metadata: record({ appointment: openRecord({ scheduleToken: text, immediate: flag, categories: list(text) }) }),
  isPrescription: flag,
  prescriptionDetails: record({
    image: address,
    prescriptionText: text,
    doctorName: text,
    doctorCredentials: text,
    doctorSubText: text,
    diagnosisText: text,
    diagnosis: text,
  }),
  cta: record({ text, link }),
  buttonText: text,
  actions: list(appAction),
  analyticEvent: flag,
  analyticEvents: record({ onLoad: list(appAction) }),
};

const formBanner = record({ image: address, text, htmlText: text, subText: text, cta: text, showCta: flag });
export type IFormBanner = Shaped<typeof formBanner>;

const MINI_ASSESSMENT_FIELDS = {
  title: text,
  htmlTitle: text,
  subTitle: text,
  htmlSubTitle: text,
  header: record({ title: needed(filledText), config: record({ maxLinesOfTitle: count }) }),
  multipleSelect: flag,
  /** The options look as if they led on. */
  autoRedirect: flag,
  offerBanner: record({ image: address, text, hideBanner: flag }),
  slider: record({
    data: list(formBanner),
    showBullets: flag,
    numberOfLines: count,
    variant: filledText,
    hideSlider: flag,
  }),
  buttonCta: record({
    icon: address,
    text,
    htmlText: text,
    hideButton: flag,
    actionObj: formAction,
    analyticsData: formEvent,
  }),
  finalReport: openRecord({ ...formAction.fields, ...formEvent.fields, diagnosisData: list(anyRecord) }),
  categoryScore: anyRecord,
};

const formStep = openRecord({
  /** The step's id. */
  question: text,
  questionNumber: number,
  /** "radio", "checkbox" or "text". */
  input: text,
  options: list(formOption),
  /** Set by the app, or filled in a resumed form. */
  answer: list(answerRecord),
  /** Goes back with the step's answer. */
  additionalInfo: anything,
  ...CHAT_FIELDS,
  ...MINI_ASSESSMENT_FIELDS,
});
export type FormQuestionInstance = Shaped<typeof formStep>;

/** A step as it arrives, with what the back end says of the whole form. */
export const arrivingStep = openRecord({
  ...formStep.fields,
  /** The steps that a resumed form has behind it. */
  chatData: list(formStep),
  /** Up to this place of `chatData` the steps show without animation and undo. */
  skipAnimationAndResetIndex: count,
  finalFormId: identifier,
  submitForm: flag,
  actionsOnComplete: list(appAction),
  selectedAnswers: table(list(identifier)),
  resetForm: flag,
});
export type IArrivingStep = Shaped<typeof arrivingStep>;

/** Whether the step is answered at once, without Next. */
export const getShouldHideNextButtonFlag = ({ input = '', uiType = '' }: FormQuestionInstance = {}): boolean =>
  ['radio', 'text'].includes(input) || ['START_ASSESSMENT', 'IMAGE_UPLOAD'].includes(uiType);
