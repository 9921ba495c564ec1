import { BOOST_ACTIONS, type IBoostActions } from '@/shared/habits/BoostControls';
import { BoostFrame, boostWidget } from '@/shared/habits/BoostFrame';
import { SwipeToBoost } from '@/shared/habits/SwipeToBoost';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

/** The widget of a boost that shows the customer's progress. */
export const Boost = behindShape(boostWidget, BoostView);

function BoostView({ actions, ...widget }: WidgetProps<typeof boostWidget, IBoostActions>) {
  return <BoostFrame {...widget} drawCard={(card) => <SwipeToBoost {...card} actions={actions} />} />;
}

BoostView.actions = BOOST_ACTIONS;
