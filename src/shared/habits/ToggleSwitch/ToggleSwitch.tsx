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

/** Turns a reminder on or off. Turning it on asks for the permission to notify. */
export function ToggleSwitch({ actions = {}, ...props }: IToggleSwitchProps) {
  const { index = -1, id = '', isEnable = false, disableToggleSwitch, showCheckBox, reminderText } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  const [pressed, setPressed] = useState<boolean>();
  const enable = !disableToggleSwitch && (pressed ?? isEnable);
  const isTurning = useRef(false);
  /** What the customer has pressed while an earlier press is being dealt with. */
  const laterWish = useRef<boolean>(undefined);

  const reportState = useEffectEvent((state: Parameters<ISwitchActions['setToggleSwitchState']>[0]) =>
    actions.setToggleSwitchState?.(state),
  );
  useEffect(() => reportState({ enable, id }), [enable, id]);

  const ownText = reminderText || props.reminderProps?.startText?.title || '';
  const { setReminderText } = actions;
  useEffect(() => setReminderText?.(ownText), [ownText, setReminderText]);

  async function askPermission(): Promise<boolean> {
    const isGranted = (await actions.checkPermission?.()) ?? false;
    actions.setShowBottomSheet?.(!isGranted);
    actions.setPermission?.(isGranted);
    return isGranted;
  }

  /** Resolves to what it shows in the end, unless its owner tells that. */
  async function turn(wasOn: boolean): Promise<boolean | undefined> {
    const isTheirs = watchCustomer();
    laterWish.current = undefined;
    const mayBeOn = !wasOn && (await askPermission());
    if (!actions.onButtonClick) return mayBeOn;
    const { action, actionData, analyticsData, firstAction, secondAction } = props;
    const press = { index, id, enable: wasOn, action, actionData, analyticsData, firstAction, secondAction };
    const isTurned = await actions.onButtonClick(press);
    const isOn = isTurned ? !wasOn : wasOn;
    return isTheirs() && laterWish.current === !isOn ? turn(isOn) : undefined;
  }

  function toggle(): void {
    if (props.toggleSwitchState) return;
    laterWish.current = !enable;
    transitionAnimation({ toggleDuration: props.toggleDuration });
    setPressed(!enable);
    if (isTurning.current) return;
    isTurning.current = true;
    const settle = (shown?: boolean) => {
      isTurning.current = false;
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
