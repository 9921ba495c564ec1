import { OnboardingMAContainer } from './assessment/OnboardingMAContainer';
import { ButtonWidget } from './blocks/ButtonWidget';
import { CompleteCtaAction } from './blocks/CompleteCtaAction';
import { WidgetStaticScreenRender } from './blocks/Composition';
import { DynamicBanner } from './blocks/DynamicBanner';
import { OptionsList } from './blocks/OptionsList';
import { Spacer } from './blocks/Spacer';
import { StepperWidget } from './blocks/Stepper';
import { Text } from './blocks/Text';
import { HabitTaskCardContainer } from './cards/HabitTaskCard';
import { LanguageSelectionContainer } from './cards/LanguageSelection';
import { SetRemindersContainer } from './cards/SetReminders';
import { Authentication } from './login';
import { type IStepViews, stepView } from './step';

/** What it shows is settled nowhere, so no data fits it, and a flow passes over it. */
const CustomRenderWidget = stepView(
  () => undefined,
  () => null,
);

/** From a step's type to its view. "ANIMATION" has none: it plays in the animation overlay. */
export const ON_BOARDING_WIDGET_MAP: IStepViews = {
  AUTHENTICATION: () => Authentication,
  BUTTON: () => ButtonWidget,
  COMPOSITION_WIDGETS: () => WidgetStaticScreenRender,
  CONTENT_CTA_ACTION: () => CompleteCtaAction,
  CUSTOM_RENDER_WIDGET: () => CustomRenderWidget,
  DYNAMIC_BANNER: () => DynamicBanner,
  HABIT_TASK_CARD: () => HabitTaskCardContainer,
  LANGUAGE_SELECTION: () => LanguageSelectionContainer,
  ONBOARDING_MINI_ASSESSMENT: () => OnboardingMAContainer,
  OPTIONS_LIST: () => OptionsList,
  SET_REMINDERS: () => SetRemindersContainer,
  SPACER: () => Spacer,
  STEPPER: () => StepperWidget,
  TEXT: () => Text,
};
