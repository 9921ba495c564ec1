import { button } from './blocks/ButtonWidget';
import { callToAction } from './blocks/CompleteCtaAction';
import { widgetsToDraw } from './blocks/Composition';
import { optionsList } from './blocks/OptionsList/shape';
import type { IStepperPage } from './blocks/Stepper/shape';
import { habitTaskCard } from './cards/shapes';
import type { IStep, IStepViews } from './step';

/** Whether the step itself offers no press that could move the flow on. Where the back end has it stay, it is meant to. */
export function isDeadEnd({ type, data }: IStep, views: IStepViews): boolean {
  switch (type) {
    case 'COMPOSITION_WIDGETS':
      return widgetsToDraw(data, views).every(({ node }) => isDeadEnd(node, views));
    case 'CONTENT_CTA_ACTION': {
      const cta = callToAction(data)?.buttonCTA;
      return !cta?.primaryCtaText && !cta?.cancelCtaText;
    }
    case 'HABIT_TASK_CARD':
      return !!habitTaskCard(data)?.button?.isDisabled;
    default:
      return ['BUTTON', 'DYNAMIC_BANNER', 'OPTIONS_LIST', 'SPACER', 'TEXT'].includes(type);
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
