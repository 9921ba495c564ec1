import { useAppActions } from '@/actions';
import { BOOST_ACTIONS, type IBoostActions } from '@/shared/habits/BoostControls';
import { BoostFrame, boostWidget } from '@/shared/habits/BoostFrame';
import { type IPageProgress, PAGE_PROGRESS } from '@/widgets/actions';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { MultiTaskBoost } from './MultiTaskBoost';

/** The widget of a boost that a task unlocks. */
export const MultiTaskBoostContainer = behindShape(boostWidget, ContainerView);

type Props = WidgetProps<typeof boostWidget, IBoostActions, IPageProgress>;

function ContainerView({ actions, dynamicState, ...widget }: Props) {
  const { handleAppAction } = useAppActions();
  return (
    <BoostFrame
      {...widget}
      drawCard={(card) => (
        <MultiTaskBoost {...card} actions={{ handleAppAction, ...actions }} dynamicState={dynamicState} />
      )}
    />
  );
}

ContainerView.actions = BOOST_ACTIONS;
ContainerView.context = PAGE_PROGRESS;
