import { type ComponentType, createElement, type ReactNode } from 'react';

import {
  anyRecord,
  filledText,
  flag,
  list,
  needed,
  openRecord,
  orElse,
  record,
  type Sent,
  type Shape,
  type Shaped,
  text,
} from '@/core/shape';
import type { OnBoardingFlowId } from '@/stores/onboarding-flow';

/** An action by the servers' own names. Stepper pages, options and "BUTTON" have app actions instead. */
export const stepAction = openRecord({
  actionName: needed(filledText),
  actionData: anyRecord,
  /** Waits until the customer has logged in. */
  postLogin: flag,
  type: text,
});
export type IStepAction = Shaped<typeof stepAction>;
export const stepActions = orElse(list(stepAction), []);

/** A step of a flow, or a widget inside one. Its view reads `data` through a shape of its own. */
export const step = record({
  type: needed(filledText),
  data: orElse(anyRecord, {}),
  enableSkip: orElse(flag, false),
  /** With `enableSkip`: "Skip" ends the flow, not just the step. */
  skipEntireFlow: orElse(flag, false),
});
export type IStep = Shaped<typeof step>;

/** For the stand-in's samples: a step with data for the shape `S`. */
export type SentStep<S extends Shape<object>> = Omit<Sent<typeof step>, 'data'> & { data: Sent<S> };

/** A page of the stepper hands its widgets `handleWidgetAction`, and none of the others. */
export interface IStepCallbacks {
  /** Moves the flow on, at most once. */
  onComplete?: () => void;
  onSkip?: () => void;
  /** For the reports. */
  flowId?: OnBoardingFlowId;
  /** Takes the widget's whole input. */
  handleWidgetAction?: (input: unknown) => void;
}

export interface StepProps<S extends Shape<object>> extends IStepCallbacks {
  data: Shaped<S>;
  stepData: IStep;
}

export type IStepView = ComponentType<IStepCallbacks & { data: unknown; stepData: IStep }> & { shape: Shape<object> };

/** Makes a step of a view. The flow passes over a step whose data is a misfit; in a composition it draws nothing. */
export function stepView<S extends Shape<object>>(shape: S, view: (props: StepProps<S>) => ReactNode): IStepView {
  function ShapedStep(props: IStepCallbacks & { data: unknown; stepData: IStep }) {
    const data = shape(props.data) as Shaped<S> | undefined;
    return data ? createElement(view, { ...props, data }) : null;
  }
  return Object.assign(ShapedStep, { shape });
}

export type IStepViews = Readonly<Record<string, () => IStepView>>;

/** The view that can draw this step; none when its type has no view or its data doesn't fit. */
export function viewFor({ type, data }: IStep, views: IStepViews): IStepView | undefined {
  const view = Object.hasOwn(views, type) ? views[type]!() : undefined;
  return view?.shape(data) ? view : undefined;
}
