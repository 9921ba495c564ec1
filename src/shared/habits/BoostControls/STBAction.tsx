import { type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';

import { useUntilNextAnswer } from '@/core/answers';
import type { Shaped } from '@/core/shape';
import SwipeRail from '@/lumo/src/components/common/SwipeRail';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { type ICtaAnswer, PAGE_PROGRESS, useActionsHook } from '@/widgets/actions';

import { type IBoostControl, SWIPE_ACTIONS } from './page';
import type { swipeSettings, swipeStyles } from './shape';
import { Thumb, ThumbContent } from './Thumb';

type Settings = Shaped<typeof swipeSettings>;

interface ISwipeHandle {
  onFinishCountDown: () => void;
  /** `timer` is when the count-down ends, in milliseconds since the epoch. */
  timerData: () => { timer: number; showTimer: boolean };
}

interface ISTBActionProps extends IBoostControl {
  ref?: Ref<ISwipeHandle>;
  swipeToBoost?: Settings;
  timer?: { timer?: number };
  config?: Shaped<typeof swipeStyles>;
}

function looksOf({ DLS: { COLOR } }: ITheme, { config: own, showLottieIcon, ...swipe }: Settings, isEnabled: boolean) {
  const { BACKGROUND, DIVIDERS, PRIMARY } = COLOR;
  return isEnabled
    ? {
        color: own?.railBackgroundColor ?? PRIMARY[500],
        borderColor: PRIMARY[500],
        thumbColor: own?.thumbIconBackgroundColor ?? BACKGROUND[200],
        thumbBorderColor: own?.thumbIconBorderColor ?? PRIMARY[500],
        uri: showLottieIcon ? swipe.sliderEnabledLottie : swipe.sliderEnabledImage,
      }
    : {
        color: own?.disabledRailBackgroundColor ?? PRIMARY[200],
        borderColor: DIVIDERS.LIGHT,
        thumbColor: own?.disabledThumbIconBackgroundColor ?? BACKGROUND[200],
        thumbBorderColor: own?.disabledThumbIconBorderColor ?? PRIMARY[200],
        uri: showLottieIcon ? swipe.sliderDisabledLottie : swipe.sliderDisabledImage,
      };
}

/** Claims a boost by a swipe. After that it is off, unless the answer says otherwise. */
export function STBAction({ ref, index, swipeToBoost = {}, timer, config, actions = {} }: ISTBActionProps) {
  const { text = '', isEnable = false, threshold, resetDelay = 220, firstAction, secondAction } = swipeToBoost;
  const theme = useTheme();
  const [enabled, setEnabled] = useUntilNextAnswer(isEnable);

  function handleOnSuccess({ enableSlideToBoost, enableRewards, refreshPage }: ICtaAnswer): void {
    setEnabled(enableSlideToBoost === true);
    actions.setRewardButtonEnabled?.(enableRewards === true);
    if (refreshPage === true) actions.onSuccessSwipeCallback?.();
  }

  const { onSwipeToBoost: onTaskCompleted, setModalData, setIsDisplayed } = actions;
  const { state, actions: engine } = useActionsHook({
    state: { index, timer: timer?.timer, firstAction, secondAction, takesEachPress: true },
    actions: { onTaskCompleted, setModalData, setIsDisplayed, handleOnSuccess },
  });
  useImperativeHandle(ref, () => ({
    onFinishCountDown: () => engine.onFinishCountDown(),
    timerData: () => state.timerData,
  }));

  const { uri, ...colors } = looksOf(theme, swipeToBoost, enabled);
  const { fontFamily, fontSize, lineHeight } = theme.DLS.TYPOGRAPHY.VARIANTS['body-base-bold'];
  const thumb = {
    isBusy: state.isLoading,
    isAnimated: swipeToBoost.showLottieIcon,
    uri,
    pictureStyle: config?.thumbIcon,
  };
  return (
    <View style={config?.boostContainer}>
      <ThumbContent value={thumb}>
        <SwipeRail
          {...colors}
          title={text}
          titleStyle={{ fontFamily, fontSize, lineHeight, ...config?.titleStyles }}
          threshold={threshold}
          resetDelay={resetDelay}
          disabled={!enabled}
          Thumb={Thumb}
          thumbStyle={config?.thumbIconStyles}
          onSwiped={engine.handleOnClick}
        />
      </ThumbContent>
    </View>
  );
}

STBAction.actions = SWIPE_ACTIONS;
STBAction.context = PAGE_PROGRESS;
