/*
 * Lets the two cards stand on a page that passes only data. WrappedCard builds the actions from
 * hooks and hands them to the card it is given; the exported wrappers merely choose that card and
 * fix the type of its state.
 */
import type { ComponentType } from 'react';

import { useGenericActions } from '@/actions';

import { usePersonalizedCards } from '../../actions';
import { usePageName } from '../../actions/usePageName';
import type { IPersonalizedCardProps } from './personalizedCard';
import { type ICareSteps, PersonalizedCardOne } from './PersonalizedCardOne';
import { type ICareResult, PersonalizedCardTwo } from './PersonalizedCardTwo';

interface IWrapperProps<State> {
  widgetData?: { state?: State | null } | null;
  page?: { pageName?: string } | null;
}

/** A card on a page of the second form, where it reports and acts by itself. */
function WrappedCard<State>({
  Card,
  widgetData,
  page,
}: IWrapperProps<State> & { Card: ComponentType<IPersonalizedCardProps<State>> }) {
  // The page's name goes into the reports as their entry point; with an empty page on the shop it
  // is "Shop".
  const { onPersonalizedCardClick, onPersonalizedComponentView } = usePersonalizedCards({
    entryPoint: usePageName(page),
  });
  const { handleGenericAction } = useGenericActions();
  const actions = { onPersonalizedCardClick, onPersonalizedComponentView, onGenericAction: handleGenericAction };
  // Without widgetData nothing is drawn, and so no view is reported until the data arrives.
  return widgetData && <Card state={widgetData.state} actions={actions} ifApplyMarginHorizontal />;
}

export const PersonalizedCardOneWrapper = (props: IWrapperProps<ICareSteps>) => (
  <WrappedCard Card={PersonalizedCardOne} {...props} />
);

export const PersonalizedCardTwoWrapper = (props: IWrapperProps<ICareResult>) => (
  <WrappedCard Card={PersonalizedCardTwo} {...props} />
);
