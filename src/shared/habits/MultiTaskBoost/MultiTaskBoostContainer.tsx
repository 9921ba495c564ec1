import { useAppActions } from '@/actions';
import { BOOST_ACTIONS, type IBoostActions } from '@/shared/habits/BoostControls';
import { BoostFrame, boostWidget } from '@/shared/habits/BoostFrame';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { MultiTaskBoost } from './MultiTaskBoost';

/** The widget of a boost that a task unlocks. */
export const MultiTaskBoostContainer = behindShape(boostWidget, ContainerView);

function ContainerView({ actions, ...widget }: WidgetProps<typeof boostWidget, IBoostActions>) {
  const { handleAppAction } = useAppActions();
  return (
    <BoostFrame
      {...widget}
      drawCard={(card) => <MultiTaskBoost {...card} actions={{ handleAppAction, ...actions }} />}
    />
  );
}

ContainerView.actions = BOOST_ACTIONS;
