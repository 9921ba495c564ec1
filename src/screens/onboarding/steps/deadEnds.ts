import { button } from './blocks/ButtonWidget';
import { callToAction } from './blocks/CompleteCtaAction';
import { widgetsToDraw } from './blocks/Composition';
import { optionsList } from './blocks/OptionsList/shape';
import type { IStepperPage } from './blocks/Stepper/shape';
import { habitTaskCard, languageSelection, setReminders } from './cards/shapes';
import type { IStep, IStepViews } from './step';

/** Whether nothing that the step itself shows can move the flow on. */
export function isDeadEnd({ type, data }: IStep, views: IStepViews): boolean {
  switch (type) {
    case 'AUTHENTICATION':
    case 'ONBOARDING_MINI_ASSESSMENT':
    case 'STEPPER':
      return false;
    case 'COMPOSITION_WIDGETS':
      return widgetsToDraw(data, views).every(({ node }) => isDeadEnd(node, views));
    case 'CONTENT_CTA_ACTION': {
      const cta = callToAction(data)?.buttonCTA;
      return (
        !(cta?.primaryCtaText && cta.nextStepPrimaryCtaAction) && !(cta?.cancelCtaText && cta.nextStepCancelCtaAction)
      );
    }
    case 'HABIT_TASK_CARD': {
      const card = habitTaskCard(data);
      return !card?.nextStep || !!card.button?.isDisabled;
    }
    case 'LANGUAGE_SELECTION':
      return !languageSelection(data)?.nextStep;
    case 'SET_REMINDERS':
      return !setReminders(data)?.nextStep;
    default:
      return true;
  }
}

export const countsAsInput = (value: unknown): boolean => (Array.isArray(value) ? value.length > 0 : !!value);

function takesInput({ type, data }: IStep): boolean {
  if (type === 'OPTIONS_LIST') return !!optionsList(data)?.items.length;
  const settings = type === 'BUTTON' ? button(data) : undefined;
  return !settings?.disabled && countsAsInput(settings?.dataToPass);
}

/** A stepper's page is left by its footer, which waits for input. */
export const isDeadEndPage = ({ data, footerCta }: IStepperPage, views: IStepViews): boolean =>
  !footerCta || !!footerCta.config.disabled || !widgetsToDraw(data, views).some(({ node }) => takesInput(node));
