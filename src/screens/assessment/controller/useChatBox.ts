/*
 * Builds the state and the actions of one chat by combining several hooks. The form's questions
 * come first, since their response supplies the category and the appointment. The category then
 * decides which slots are asked for, and the appointment's schedule token goes to the photo
 * upload. Everything is returned as one pair, state and actions, which screens and helpers take
 * apart.
 */
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { useAppActions, useEventSwitch } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { CONSULT_AREA, SCREENS } from '@/core/navigation/screenNames';
import { useRawUserStore } from '@/session/user';
import { useUploadImages } from '@/shared/assessment/useUploadImages';
import { GET_SLOTS, OTHER, useGenericAppointmentBottomSheet } from '@/stores/appointments';
import { type FormId, useFormQuestions } from '@/stores/form-questions';
import { getCategory, getCategoryFromAppointmentCategory } from '@/utils/consultationCategories';

import { useFormConfig } from './formConfig';
import { useCommsDATracking } from './tracking';

interface IChatOptions {
  source?: string;
  /** A category that was chosen before the chat opened. */
  waCategory?: string;
  rawDetails?: Readonly<Record<string, unknown>>;
  fetchQuestionsVersion?: string;
  uploadImageWithoutScheduleToken?: boolean;
}

type Actions = readonly IAppAction[] | null;

/** The later one stands: what the opener or the back end says, or the card that the customer picks. */
function useHeldCategory(waCategory: string, ofResponse = '') {
  // The opener's category goes before the response's, which is usually still missing at this
  // point.
  const [held, setHeld] = useState(waCategory || ofResponse);
  // Remembers what was last told from outside, so that a pick by the customer stands until one of
  // the two changes.
  const [told, setTold] = useState({ waCategory, ofResponse });
  // Setting state during render makes React render again at once, before the old category reaches
  // the screen. Told has to be updated along with held, or the comparison would differ on every
  // pass and never end.
  if (told.waCategory !== waCategory || told.ofResponse !== ofResponse) {
    setTold({ waCategory, ofResponse });
    // With no waCategory, a picked 'hair' gives way when the response changes to 'skin'. If both
    // sources are empty after a change, the held one stays.
    setHeld(waCategory || ofResponse || held);
  }
  return [held, setHeld] as const;
}

/** Where a finished form leads. */
function useEndings() {
  const { handleAppActions } = useAppActions();
  const { onEventSwitch } = useEventSwitch();

  return {
    onDaChatComplete: (actions?: Actions): void => {
      // An empty list counts as no actions, here and in the other two endings.
      if (actions?.length) handleAppActions(actions);
      else void onEventSwitch('APP_NAV', { ...pathTo(SCREENS.DA_UPDATE_PATIENT_DETAILS), shouldReplace: true });
    },
    // Falls back to the consult area without shouldReplace, unlike the ending above.
    onDaUpdatePatientDetailsComplete: (actions?: Actions): void => {
      if (actions?.length) handleAppActions(actions);
      else void onEventSwitch('APP_NAV', pathTo(SCREENS.ROOT, { screen: CONSULT_AREA }));
    },
    handleFormCompleteActions: (actions: Actions | undefined, formId: FormId | null): void => {
      // Each action is copied with the form's id added to its data, where it replaces an earlier
      // formId. The fallback opens the consultation without it.
      if (!actions?.length) void onEventSwitch('OPEN_CONSULT');
      else handleAppActions(actions.map((action) => ({ ...action, actionData: { ...action.actionData, formId } })));
    },
  };
}

/** A form with all that its chat needs besides: configuration, category, wheels, photos and slots. */
export function useChatBox(options: IChatOptions = {}) {
  const { source = 'form', waCategory = '', fetchQuestionsVersion, uploadImageWithoutScheduleToken } = options;
  // A category inside the caller's rawDetails wins over waCategory, since it is spread later.
  const rawDetails = { category: waCategory, ...options.rawDetails };
  const [form, formActions] = useFormQuestions({ source, rawDetails, fetchQuestionsVersion });
  const { formConfig, ensureFormConfig } = useFormConfig(source);
  const { onEventSwitch } = useEventSwitch();
  const endings = useEndings();
  const firstName = useRawUserStore(({ user }) => user.firstName);
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);

  const [selectedHeightData, setSelectedHeightData] = useState({ feet: 0, inches: 0 });
  // The initializer function creates the date once, not on each render.
  const [selectedDateData, setSelectedDateData] = useState(() => new Date());
  const [selectedLanguage, setSelectedLanguage] = useState('');
  const [additionalDetails, setAdditionalDetails] = useState<{ language?: string }>();
  const [category, onCategorySelect] = useHeldCategory(waCategory, form.formQuestionsResponse?.category);
  // This and the next line derive two forms of the same held category: this one serves the slots,
  // the other is what the chat reports and shows in its state.
  const selectedCategory = getCategory(category);
  const appointmentCategory = getCategoryFromAppointmentCategory(category);
  // Undefined until the response has come, so the schedule token below may be missing at first.
  const appointment = form.formQuestionsResponse?.metadata?.appointment;

  const { onCommsDaImageUploadInitiated, onCommsDaImageUploadSuccess } = useCommsDATracking();
  const upload = useUploadImages({
    route: {
      params: {
        scheduleToken: appointment?.scheduleToken,
        shouldNavigateToSuccessScreen: false,
        onCommsDaImageUploadInitiated,
        onCommsDaImageUploadSuccess,
        uploadImageWithoutScheduleToken,
      },
    },
  });
  // Being an effect event, it uses the upload's latest actions without adding them to the
  // dependencies.
  const loadUploadTexts = useEffectEvent(() => void upload.actions.getImageUploadData({ source: '', category: '' }));
  // Loads at mount and again whenever the held category changes.
  useEffect(() => loadUploadTexts(), [category]);

  // Comes after the category and the language, because both steer which slots are offered.
  const [bsState, bsActions] = useGenericAppointmentBottomSheet({
    fromScreen: OTHER,
    fetchSlotsUsing: GET_SLOTS,
    rxCategories: [selectedCategory],
    preSelectedLanguage: selectedLanguage,
  });

  // The form's fields are spread first, so a field named here wins over one of the same name from
  // the form.
  const state = {
    ...form,
    formConfig,
    selectedHeightData,
    selectedDateData,
    selectedLanguage,
    additionalDetails,
    selectedCategory,
    appointmentCategory,
    actualCategory: appointmentCategory,
    categoryFromFormResponse: appointment?.categories?.[0],
    firstName,
    imageUploadComponentState: upload.state,
    bsState,
    scrollViewRef,
  };
  // The same order holds here: the endings and the named actions win over the form's actions.
  const actions = {
    ...formActions,
    ...endings,
    ensureFormConfig,
    onCategorySelect,
    // Replaces the earlier details as a whole instead of merging into them.
    onUpdateAdditionalDetails: ({ bookSlotData }: { bookSlotData: { language?: string } }) =>
      setAdditionalDetails(bookSlotData),
    setSelectedLanguage,
    setSelectedDateData,
    setSelectedHeightData,
    /** To the newest message. */
    scrollToTop: () => scrollViewRef.current?.scrollToEnd(),
    getCameraPermission: () => void onEventSwitch('REQUEST_CAMERA_PERMISSION'),
    getCategoryFromAppointmentCategory,
    imageUploadComponentActions: upload.actions,
    bsActions,
  };
  // The const assertion keeps this a pair with fixed places; otherwise both entries would have the
  // union of the two types.
  return [state, actions] as const;
}

/**
 * Derived from the hook's return, so a new state field or action reaches all users of the type
 * without a second declaration.
 */
export type IChat = ReturnType<typeof useChatBox>;
export type IChatState = IChat[0];
