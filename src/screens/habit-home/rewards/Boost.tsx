import { BOOST_ACTIONS, type IBoostActions } from '@/shared/habits/BoostControls';
import { BoostFrame, boostWidget } from '@/shared/habits/BoostFrame';
import { SwipeToBoost } from '@/shared/habits/SwipeToBoost';
import { type IPageProgress, PAGE_PROGRESS } from '@/widgets/actions';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

/** The widget of a boost that shows the customer's progress. */
export const Boost = behindShape(boostWidget, BoostView);

type Props = WidgetProps<typeof boostWidget, IBoostActions, IPageProgress>;

function BoostView({ actions, dynamicState, ...widget }: Props) {
  return <BoostFrame {...widget} drawCard={(card) => <SwipeToBoost {...card} {...{ actions, dynamicState }} />} />;
}

BoostView.actions = BOOST_ACTIONS;
BoostView.context = PAGE_PROGRESS;
