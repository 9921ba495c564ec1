import { callback, filledText, flag, record, text, textStyle, viewStyle } from '@/core/shape';
import { ctaAction } from '@/widgets/ctaAction';

const part = { title: text, subtext: text, firstAction: ctaAction, secondAction: ctaAction };

export const reminderRow = record({
  reminderText: text,
  startText: record({ ...part, actions: record({ startTextClick: callback<() => void>() }) }),
  endText: record({ ...part, actions: record({ endTextClick: callback<() => void>() }) }),
  toggleSwitchState: record({ enable: flag }),
  firstAction: ctaAction,
  secondAction: ctaAction,
  /** When one of these two changes, the row reports its text again. */
  enableType: text,
  time: text,
  config: record({
    container: viewStyle,
    startContainerStyle: viewStyle,
    startTextContainer: viewStyle,
    startTitleStyle: textStyle,
    startSubTextStyle: textStyle,
    endContainerStyle: viewStyle,
    endTextContainer: viewStyle,
    endTitleStyle: textStyle,
    endSubTextStyle: textStyle,
  }),
  nativeId: filledText,
});
