/*
 * Describes what passes between a chat and its steps: state goes down, and actions carry answers
 * and reports back up. A step gets the chat's whole state together with its own instance and
 * index.
 */
import type { IAppAction } from '@/core/actions';
import type { AppointmentSheetState } from '@/stores/appointments';
import type { FormQuestionInstance, IAnswerRecord } from '@/stores/form-questions';

import type { ISlotActions } from './BookAppointment';

export interface IChatBoxState {
  chatData?: readonly FormQuestionInstance[];
  /**
   * A list marks the form as finished even when it is empty, because canUndo tests only whether it
   * is truthy.
   */
  formComplete?: readonly IAppAction[] | null;
  selectedIds?: readonly IAnswerRecord[];
  userName?: string;
  bsState?: Partial<AppointmentSheetState>;
  /** The slot step's. */
  selectedCategory?: string;
  /**
   * Steps up to and including this index count as answered earlier: 2 covers 0, 1 and 2. Null
   * covers none.
   */
  skipAnimationAndResetIndex?: number | null;
  isLoading?: boolean;
  isReopened?: boolean;
}

export interface IChatBoxActions {
  /** `stepIndex` is the place in `chatData` of the step whose control gave the records. */
  onOptionSelectedWrapperFunction?: (records: readonly IAnswerRecord[], stepIndex: number) => void;
  onResetClicked?: () => void;
  setShowInputBox?: (isShown: boolean) => void;
  getCameraPermission?: () => void;
  bsActions?: ISlotActions;
  onCategorySelect?: (code: string) => void;
  onSelfAssessmentCategorySelectionViewed?: () => void;
  getCategoryFromAppointmentCategory?: (code: string) => string;
}

export interface IStepReport {
  messagesRendered: boolean;
  questionAnswered: boolean;
}

/** What one step gets of its chat. */
export interface IStepProps {
  state: IChatBoxState & { instance: FormQuestionInstance; index: number };
  actions: IChatBoxActions & { updateCurrentQuestionState?: (report: IStepReport) => void };
}
