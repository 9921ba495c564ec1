import { BOOST_ACTIONS, BOOST_CONTEXT, type IBoostActions, type IBoostContext } from '@/shared/habits/BoostControls';
import { BoostFrame, boostWidget } from '@/shared/habits/BoostFrame';
import { SwipeToBoost } from '@/shared/habits/SwipeToBoost';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

/** The widget of a boost that shows the customer's progress. */
export const Boost = behindShape(boostWidget, BoostView);

function BoostView({
  actions,
  dynamicState,
  ...widget
}: WidgetProps<typeof boostWidget, IBoostActions, IBoostContext>) {
  return (
    <BoostFrame
      {...widget}
      drawCard={(card) => <SwipeToBoost {...card} dynamicState={dynamicState} actions={actions} />}
    />
  );
}

BoostView.context = BOOST_CONTEXT;
BoostView.actions = BOOST_ACTIONS;
