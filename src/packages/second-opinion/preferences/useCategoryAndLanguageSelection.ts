/*
 * Runs the selection sheet as a small state machine: category, language, then a completion that is
 * either submitted or without languages. Route parameters set the starting step and values, the
 * config supplies texts and closing screens, and the language list is requested when the language
 * step begins. Submitting stores the preference and then completes, while an empty or failed list
 * completes without storing. The completion view calls resetStates when its delay is over, which
 * leads back to a step that can be used.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { oneOf, orElse, record, text } from '@/core/shape';
import { useUserPreferenceStore } from '@/core/userPreferences';

import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import {
  type ICategoryOption,
  type ICompletion,
  useCategoryLanguageConfig,
  useLanguageList,
} from '../shell/data/categoryLanguage';
import { GO_BACK_CTA, useActionsWhileFocused } from '../shell/useActions';
import { withoutDestination } from '../shell/withoutDestination';

export type IRouteParams = Readonly<Record<string, unknown>>;

type IOutcome = 'submitted' | 'noLanguage';

/**
 * Reads the route's parameters leniently: a missing or unknown value gets its fallback instead of
 * failing the whole record. A step of 'Dialect' therefore becomes 'Category'.
 */
export const start = record({
  step: orElse(oneOf(['Category', 'Language']), 'Category'),
  category: orElse(text, ''),
  language: orElse(text, ''),
  role: orElse(text, ''),
});

/** The success action carries the route's context on, and the role of the chosen category. */
function withContext(success: ICompletion | undefined, params: IRouteParams, role: string): ICompletion | undefined {
  // Later spreads win: the action's own parameters, then the route's without those that name a
  // destination, then the role. With { formId: 'consult' } in the action, { doctorId: 7001, url:
  // '…' } in the route and the role 'doctor', the result is formId, doctorId and role. An action
  // without params is passed on unchanged.
  const action = success?.actionData;
  if (!action?.params) return success;
  return { ...success, actionData: { ...action, params: { ...action.params, ...withoutDestination(params), role } } };
}

/** For one set of route parameters: its view is mounted anew for others. */
export function useCategoryAndLanguageSelection(params: IRouteParams) {
  // Worked out on every render, but the states below take it up only on mounting. Afterwards it
  // serves the reset.
  const first = start(params)!;
  const { genericCtaHandler } = useActionsWhileFocused();
  const [{ data: config, ...configLoad }, { refetch }] = useCategoryLanguageConfig(params);
  const [languages, { getLanguageList }] = useLanguageList();
  const [step, setStep] = useState<'Category' | 'Language' | 'Complete'>(first.step);
  const [category, setCategory] = useState(first.category);
  const [language, setLanguage] = useState(first.language);
  const [role, setRole] = useState(first.role);
  const [outcome, setOutcome] = useState<IOutcome>();

  const track = (name: string, properties?: object) => trackEvent(name, { ...properties, actionData: { ...params } });

  function complete(reached: IOutcome): void {
    setOutcome(reached);
    setStep('Complete');
  }

  // Uses the category and role of the render it was created in. That suits the submit handler,
  // since selecting an option has already caused a new render by the time Next is pressed.
  const askForLanguages = () =>
    getLanguageList(
      { ...params, category, role },
      {
        onSettled(answer) {
          track(SO_EVENT_NAMES.CONVERSATION_LANGUAGE_VIEWED);
          // The answer may name another category than the one asked with; that one is then
          // selected, and stored on submit.
          if (answer?.filterCategory) setCategory(answer.filterCategory);
          // A failed request gives no answer and is treated like an empty list.
          if (!answer?.languageList.length) complete('noLanguage');
        },
      },
    );

  // An effect event may read current values without being a dependency, so the effect below runs
  // on mounting alone and the opening request or event is not repeated on later renders.
  const begin = useEffectEvent(() => {
    if (first.step === 'Language') askForLanguages();
    else track(SO_EVENT_NAMES.CONVERSATION_CATEGORY_VIEWED);
  });
  useEffect(() => begin(), []);

  // Both are looked up anew on each render, so config that arrives after the outcome still fills
  // the closing screen. Without a matching screen completionConfig is null.
  const completions = {
    submitted: withContext(config?.successScreen, params, role),
    noLanguage: config?.languageSelection?.errorScreen,
  };

  return {
    step,
    config,
    languageList: languages.data?.languageList ?? [],
    completionConfig: (outcome && completions[outcome]) ?? null,
    selectedCategory: category,
    selectedLanguage: language,
    isLoading: configLoad.isLoading || languages.isLoading,
    retry: () => void refetch(),
    handleClose: () => genericCtaHandler(GO_BACK_CTA),
    onCategorySelect: (option: ICategoryOption) => (): void => {
      track(SO_EVENT_NAMES.CONVERSATION_CATEGORY_SELECTED, { category: option.value });
      setCategory(option.value);
      if (option.role) setRole(option.role);
    },
    handleCategorySubmit: (): void => {
      // The step changes before the answer is there; isLoading covers the gap.
      setStep('Language');
      askForLanguages();
    },
    onLanguageSelect: (value: string) => (): void => {
      track(SO_EVENT_NAMES.CONVERSATION_LANGUAGE_SELECTED, { language: value });
      setLanguage(value);
    },
    handleLanguageSubmit: (): void => {
      track(SO_EVENT_NAMES.CONVERSATION_LANGUAGE_SUBMITTED, { language, category });
      // Stored before completing, so the choice survives if the sheet is closed during the
      // confirmation.
      useUserPreferenceStore.getState().setUserSOPreference({ language, category });
      complete('submitted');
    },
    resetStates: (): void => {
      // A sheet that began at the languages would have none to choose from.
      setStep(outcome === 'noLanguage' ? 'Category' : first.step);
      setCategory(first.category);
      setLanguage(first.language);
      setOutcome(undefined);
    },
  };
}
