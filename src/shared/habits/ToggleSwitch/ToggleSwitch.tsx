/*
 * Draws a switch or a checkbox that shows a press at once and settles it with its owner
 * afterwards. A press goes through `toggle` into `turn`, which asks for the permission and then
 * calls `onButtonClick`. One such run is under way at a time: a press that comes meanwhile
 * replaces `wish`, which `turn` compares before it ends. The end of the run sets `pressed` to its
 * answer or clears it, and a cleared `pressed` lets `isEnable` show again.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { logError } from '@/core/errors/logError';
import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { watchCustomer } from '@/session/customer';

import { SlidingKnob, TickedBox } from './looks';
import type { toggleSwitch } from './shape';
import { transitionAnimation } from './transitionAnimation';

type SwitchRecord = Shaped<typeof toggleSwitch>;

export interface ISwitchPress extends Pick<
  SwitchRecord,
  'index' | 'id' | 'action' | 'actionData' | 'analyticsData' | 'firstAction' | 'secondAction'
> {
  /** What the switch showed before the press. */
  enable: boolean;
}

export interface IPermissionActions {
  checkPermission: () => Promise<boolean>;
  /** The sheet that says that notifications are off. */
  setShowBottomSheet: (isShown: boolean) => void;
  setPermission: (isGranted: boolean) => void;
}

interface ISwitchActions extends IPermissionActions {
  /** Answers whether it was turned. From then on the switch shows `isEnable` again; without this, what was pressed. */
  onButtonClick: (press: ISwitchPress) => Promise<boolean>;
  setToggleSwitchState: (state: { enable: boolean; id: string | number }) => void;
  setReminderText: (text: string) => void;
}

interface IToggleSwitchProps extends SwitchRecord {
  /** For a switch without a text of its own. */
  accessibilityLabel?: string;
  actions?: Partial<ISwitchActions>;
}

/** Turns a reminder on or off. That asks for the permission to notify. */
export function ToggleSwitch({ actions = {}, ...props }: IToggleSwitchProps) {
  const { index = -1, id = '', isEnable = false, disableToggleSwitch, showCheckBox, reminderText } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  const [pressed, setPressed] = useState<boolean>();
  // A press to off is `false` and has to win over an `isEnable` of true, hence `??` and not `||`.
  const enable = !disableToggleSwitch && (pressed ?? isEnable);
  /** Of the last press, until all have been dealt with. */
  const wish = useRef<{ isOn: boolean }>(undefined);

  const reportState = useEffectEvent((state: Parameters<ISwitchActions['setToggleSwitchState']>[0]) =>
    actions.setToggleSwitchState?.(state),
  );
  // Runs after the first render too, so the owner learns the starting state without a press. The
  // effect event reads the latest `actions`, so a new `actions` object alone reports nothing.
  useEffect(() => reportState({ enable, id }), [enable, id]);

  const ownText = reminderText || props.reminderProps?.startText?.title || '';
  const { setReminderText } = actions;
  useEffect(() => setReminderText?.(ownText), [ownText, setReminderText]);

  async function askPermission(): Promise<boolean> {
    // Without a `checkPermission` the answer counts as no. A yes calls `setShowBottomSheet` as
    // well, with false.
    const isGranted = (await actions.checkPermission?.()) ?? false;
    actions.setShowBottomSheet?.(!isGranted);
    actions.setPermission?.(isGranted);
    return isGranted;
  }

  /** Resolves to what it shows in the end, unless its owner tells that. */
  async function turn(wasOn: boolean): Promise<boolean | undefined> {
    // Without an `onButtonClick`, turning off asks nothing and resolves to false, while turning on
    // resolves to the answer about the permission.
    if (!actions.onButtonClick) return !wasOn && (await askPermission());
    const isTheirs = watchCustomer();
    const isAllowed = await askPermission();
    const followed = wish.current;
    // They may have changed their mind during the question.
    if (!isAllowed || followed?.isOn === wasOn) return undefined;
    const { action, actionData, analyticsData, firstAction, secondAction } = props;
    const press = { index, id, enable: wasOn, action, actionData, analyticsData, firstAction, secondAction };
    const isTurned = await actions.onButtonClick(press);
    const isOn = isTurned ? !wasOn : wasOn;
    // Say it was off, was pressed on, and was pressed off while the request ran. If the request
    // succeeded, `isOn` is true but the wish is false, so `turn(true)` goes round again to turn it
    // off. If it failed, `isOn` is false, which is what they want by now, and the run ends.
    const isOver = wish.current === followed || wish.current?.isOn === isOn;
    return isOver || !isTheirs() ? undefined : turn(isOn);
  }

  function toggle(): void {
    if (props.toggleSwitchState) return;
    // Has to be read before `wish` is overwritten. Each press makes a new object, so `turn` can
    // tell by identity whether another one came.
    const isFree = !wish.current;
    wish.current = { isOn: !enable };
    // Has to come before `setPressed`, because it prepares the layout change which that state
    // causes.
    transitionAnimation({ toggleDuration: props.toggleDuration });
    setPressed(!enable);
    if (!isFree) return;
    const settle = (shown?: boolean) => {
      // Frees the switch: the next press starts a run of its own. After an error `shown` is
      // undefined, so `isEnable` shows again.
      wish.current = undefined;
      setPressed(shown);
    };
    turn(enable).then(settle, (error: unknown) => {
      logError(error);
      settle();
    });
  }

  return (
    <CustomPressable
      nativeID={props.nativeId}
      accessibilityRole={showCheckBox ? 'checkbox' : 'switch'}
      accessibilityLabel={ownText || props.accessibilityLabel || 'Reminder'}
      aria-checked={enable}
      hitSlop={8}
      style={styles.row}
      onPress={toggle}
    >
      {showCheckBox ? <TickedBox isOn={enable} /> : <SlidingKnob isOn={enable} config={props.config} />}
      {!!reminderText && (
        <Typography variant="body-base-regular" color={enable ? TEXT.PRIMARY_TEXT : TEXT.SECONDARY_TEXT}>
          {reminderText}
        </Typography>
      )}
    </CustomPressable>
  );
}

ToggleSwitch.actions = ['checkPermission', 'setShowBottomSheet', 'setPermission'];

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] } });
