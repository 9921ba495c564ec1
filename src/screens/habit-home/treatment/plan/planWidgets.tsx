import { AskedAt } from '@/core/answers';
import { behindShape, WidgetColumn, type WidgetProps } from '@/widgets/runtime';
import type { PageActions, PageContext } from '@/widgets/types';

import { filled } from '../../page/pageRequests';
import { useActiveConcern, useConcernAnswer } from '../concern';
import { PlanFrame } from './PlanFrame';
import { cardWithConcerns, concernList, concernWidgets, treatmentCardData } from './shape';
import { SingleTreatment } from './SingleTreatment';

const GivenPlan = (card: WidgetProps<typeof treatmentCardData>) => <SingleTreatment {...card} />;

/** One plan, given whole. */
export const SingleTreatmentPlan = behindShape(treatmentCardData, GivenPlan);

function CardOfConcern(own: WidgetProps<typeof cardWithConcerns>) {
  const [activeConcern, updateActiveConcern] = useActiveConcern(own.concerns);
  const { data: answer, isLoading, retry } = useConcernAnswer(activeConcern);
  const { concerns, ...card } = { ...own, ...cardWithConcerns(answer?.data) };
  return (
    <PlanFrame
      concerns={concerns}
      activeConcern={activeConcern}
      updateActiveConcern={updateActiveConcern}
      isCardContentLoading={isLoading}
      onRetry={filled(card.treatment) || filled(card.treatmentPlan) || card.cta?.length ? undefined : retry}
    >
      <SingleTreatment {...card} keepsEmptyTag />
    </PlanFrame>
  );
}

/** A plan for each concern. What is fetched for one is laid over the widget's own card. */
export const SingleTreatmentPlanWrapper = behindShape(cardWithConcerns, CardOfConcern);

function WidgetsOfConcern({
  concerns,
  actions,
  dynamicState,
}: WidgetProps<typeof concernList, PageActions, PageContext>) {
  const [activeConcern, updateActiveConcern] = useActiveConcern(concerns);
  const { data: answer, askedAt = 0, isLoading, retry } = useConcernAnswer(activeConcern, { asWidgets: true });
  return (
    <PlanFrame
      concerns={concerns}
      activeConcern={activeConcern}
      updateActiveConcern={updateActiveConcern}
      isCardContentLoading={isLoading}
      onRetry={retry}
    >
      <AskedAt key={activeConcern?.id} value={askedAt}>
        <WidgetColumn
          pageData={concernWidgets(answer?.data)?.widgets}
          additionalActions={actions}
          context={dynamicState}
        />
      </AskedAt>
    </PlanFrame>
  );
}
WidgetsOfConcern.mapAllActions = true;
WidgetsOfConcern.mapAllContext = true;

/** A plan for each concern, made of widgets that get all that the page around offers. */
export const SingleTreatmentPlanWidgets = behindShape(concernList, WidgetsOfConcern);
