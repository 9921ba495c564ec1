import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { doesObjectExist } from '@/widgets/actions';
import type { CtaAction } from '@/widgets/ctaAction';

import type { reminderRow } from './shape';

export interface IReminderClick {
  firstAction?: CtaAction;
  secondAction?: CtaAction;
}

interface IReminderTextProps extends Shaped<typeof reminderRow> {
  actions?: { onClickReminder?: (click: IReminderClick) => void; setReminderText?: (text: string) => void };
}

const hasAction = (part?: IReminderClick): part is IReminderClick =>
  doesObjectExist(part?.firstAction) || doesObjectExist(part?.secondAction);

/** Says what a reminder is and when it comes. While it is on, a press can change it. */
export function ReminderText({ actions, ...row }: IReminderTextProps) {
  const { reminderText, startText, endText, config, enableType, time } = row;
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  const isOn = row.toggleSwitchState?.enable ?? false;

  const reportText = useEffectEvent(() => actions?.setReminderText?.(reminderText || startText?.title || ''));
  useEffect(() => reportText(), [enableType, reminderText, startText, time]);

  const click = ({ firstAction, secondAction }: IReminderClick) =>
    actions?.onClickReminder?.({ firstAction, secondAction });

  /** None for a part that leads nowhere, so that it doesn't pass for a button. */
  function pressOn(part?: IReminderClick, onOwnClick?: () => void) {
    if (!isOn) return undefined;
    if (hasAction(row)) return () => click(row);
    if (!hasAction(part)) return onOwnClick && (() => onOwnClick());
    return () => {
      onOwnClick?.();
      click(part);
    };
  }
  const pressable = (onPress?: () => void) => ({ onPress, disabled: !onPress });

  return (
    <CustomPressable
      nativeID={row.nativeId}
      accessible={false}
      tabIndex={-1}
      style={[styles.row, config?.container]}
      {...pressable(pressOn())}
    >
      <CustomPressable
        style={[styles.start, config?.startContainerStyle]}
        {...pressable(pressOn(startText, startText?.actions?.startTextClick))}
      >
        <View style={config?.startTextContainer}>
          {!!reminderText && (
            <Typography
              accessible
              testID="reminderText"
              variant="body-base-regular"
              color={isOn ? TEXT.PRIMARY_TEXT : TEXT.SECONDARY_TEXT}
              style={config?.startTitleStyle}
            >
              {reminderText}
            </Typography>
          )}
          {!!startText?.subtext && (
            <Typography
              variant="tag-regular"
              color={isOn ? NEUTRALS.BLACK : TEXT.DISABLED_TEXT}
              style={config?.startSubTextStyle}
            >
              {startText.subtext}
            </Typography>
          )}
        </View>
      </CustomPressable>
      {!!(endText?.title || endText?.subtext) && (
        <CustomPressable
          style={config?.endContainerStyle}
          {...pressable(pressOn(endText, endText.actions?.endTextClick))}
        >
          <View style={[styles.end, config?.endTextContainer]}>
            {!!endText.title && (
              <Typography variant="body-base-bold" color={NEUTRALS.BLACK} style={config?.endTitleStyle}>
                {endText.title}
              </Typography>
            )}
            {!!endText.subtext && (
              <Typography variant="tag-regular" color={NEUTRALS.BLACK} style={config?.endSubTextStyle}>
                {endText.subtext}
              </Typography>
            )}
          </View>
        </CustomPressable>
      )}
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    row: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: SIZE[1],
      minHeight: SIZE[4],
    },
    start: { flexShrink: 1 },
    end: { alignItems: 'flex-end' },
  });
