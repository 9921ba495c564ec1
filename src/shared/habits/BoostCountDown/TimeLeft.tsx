import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import CountDownTimmer, { type ICountDownTimmerProps } from '@/lumo/src/components/common/CountDownTimmer';
import { useActionsHook } from '@/widgets/actions';

interface ITimeLeftProps extends Pick<ICountDownTimmerProps, 'icon' | 'timerText'> {
  /** In milliseconds, from when the row first shows. */
  timer?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Stand before the numbers. */
  children?: ReactNode;
}

/** A row that counts down, and is gone when the time is up. */
export function TimeLeft({ timer, icon, timerText, color, style, children }: ITimeLeftProps) {
  const { state, actions } = useActionsHook({ state: { timer } });
  if (!timer || !state.timerData.showTimer) return null;
  return (
    <View style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
      {children}
      <CountDownTimmer
        hideSeconds
        timestamp={state.timerData.timer}
        icon={icon}
        timerText={timerText}
        config={{ color }}
        actions={{ onFinishCountDown: () => actions.onFinishCountDown() }}
      />
    </View>
  );
}
