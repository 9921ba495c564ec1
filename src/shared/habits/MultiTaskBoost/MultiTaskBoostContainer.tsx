import { useAppActions } from '@/actions';
import { BOOST_ACTIONS, BOOST_CONTEXT, type IBoostActions, type IBoostContext } from '@/shared/habits/BoostControls';
import { BoostFrame, boostWidget } from '@/shared/habits/BoostFrame';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { MultiTaskBoost } from './MultiTaskBoost';

/** The widget of a boost that a task unlocks. */
export const MultiTaskBoostContainer = behindShape(boostWidget, ContainerView);

function ContainerView({
  actions,
  dynamicState,
  ...widget
}: WidgetProps<typeof boostWidget, IBoostActions, IBoostContext>) {
  const { handleAppAction } = useAppActions();
  return (
    <BoostFrame
      {...widget}
      drawCard={(card) => (
        <MultiTaskBoost {...card} dynamicState={dynamicState} actions={{ handleAppAction, ...actions }} />
      )}
    />
  );
}

ContainerView.context = BOOST_CONTEXT;
ContainerView.actions = BOOST_ACTIONS;
