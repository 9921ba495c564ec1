/*
 * Shows a sheet on which a time of day is picked, with optional switches for reminders below it.
 * The wheel writes into `picked`, and the main button turns that into a moment ahead and hands it
 * to `updateRemainderTime`. Confirming ends in `close`, while leaving without an answer goes
 * through `dismiss`, so the owner can tell the two apart.
 */
import { useState } from 'react';
import { Platform, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import DateWheel from '@/lumo/src/components/common/DateWheel';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { uses24HourClock } from '@/platform/hour-format';
import { ReminderText } from '@/shared/habits/ReminderText';
import { type IPermissionActions, ToggleSwitch } from '@/shared/habits/ToggleSwitch';

import { MainButton, SheetFrame } from './frame';
import { reminderMoment } from './reminderMoment';
import type { ITrackerModalProps, timePicker } from './shape';
import { generateStyles } from './TrackerModal.styles';
import type { IReminderChoice } from './types';

interface IReminderModalProps extends ITrackerModalProps {
  actions: Partial<IPermissionActions> & {
    updateRemainderTime?: (choice: IReminderChoice) => void;
    close: () => void;
    dismiss: () => void;
  };
}

/** Asks at what time of day a task shall remind. */
export function ReminderModal({ actions, ...sheet }: IReminderModalProps) {
  const { id = '', modalHeading: heading, picker, enableSettings, secondAction, config } = sheet;
  // What remains after these three are the permission actions. They go to each `ToggleSwitch`
  // without an `onButtonClick`, so a switch on this sheet does no more than ask for the
  // permission.
  const { updateRemainderTime, close, dismiss, ...permissionActions } = actions;
  const styles = useThemedStyleSheet(generateStyles);
  // Starts at the time of mounting, and stays there if the wheel is not shown or not turned.
  const [picked, setPicked] = useState(() => new Date());

  function confirm(): void {
    // The current time is read anew here, because the sheet may have been open for long. A time
    // that has passed moves to the next day: 09:50 confirmed at 10:45 gives 09:50 tomorrow.
    // `toISOString` writes the moment in UTC, so its hour can differ from the one on the wheel.
    updateRemainderTime?.({ secondAction, data: { time: reminderMoment(picked, new Date()).toISOString(), id } });
    close();
  }

  return (
    <SheetFrame config={config} isWide={!!enableSettings} onDismiss={dismiss}>
      {!!(heading?.title || heading?.icon) && (
        <View style={styles.row}>
          <Typography
            accessibilityRole="header"
            variant="subheading-bold"
            style={[styles.rest, config?.headingTitleStyle]}
          >
            {heading.title}
          </Typography>
          {heading.icon && (
            <CustomPressable accessibilityLabel="Close" hitSlop={12} onPress={dismiss}>
              <OptimizedImage
                source={{ uri: heading.icon }}
                viewWidth="SMALL"
                style={[styles.closeIcon, config?.headingIcontyles]}
              />
            </CustomPressable>
          )}
        </View>
      )}
      {heading?.showHorizontalLine && <View style={styles.divider} />}
      {picker?.timePicker && (
        <View>
          {!!picker.subText && <Typography variant="tag-regular">{picker.subText}</Typography>}
          {!!picker.title && <Typography variant="body-base-bold">{picker.title}</Typography>}
          <TimePicker {...picker.timePicker} selectedValue={picked} actions={{ setSelectedValue: setPicked }} />
        </View>
      )}
      {enableSettings?.map(({ reminder, toggleSwitch }, index) => (
        <View key={index} style={styles.row}>
          <ReminderText {...reminder} />
          <ToggleSwitch {...toggleSwitch} accessibilityLabel={reminder?.reminderText} actions={permissionActions} />
        </View>
      ))}
      <MainButton button={sheet.button} onPress={confirm} />
    </SheetFrame>
  );
}

/**
 * Used where the record names no `textColor` for the wheel. It does not follow the theme.
 */
const TEXT_COLOR = '#212121';
/**
 * The default when the record does not say whose hours the wheel follows.
 */
const HOUR_SOURCE = Platform.OS === 'ios' ? 'locale' : 'device';

interface ITimePickerProps extends Shaped<typeof timePicker> {
  selectedValue: Date;
  actions: { setSelectedValue: (moment: Date) => void };
}

function TimePicker({ hidePicker, mode = 'time', selectedValue, actions, ...picker }: ITimePickerProps) {
  const { is24hourSource = HOUR_SOURCE, config, nativeId } = picker;
  const styles = useThemedStyleSheet(generateStyles);
  // Has to stay below the hook: `hidePicker` may change between renders, and React needs the same
  // hooks each time.
  if (hidePicker) return null;
  return (
    <View nativeID={nativeId} style={[styles.wheelBox, config?.container]}>
      <DateWheel
        date={selectedValue}
        mode={mode}
        is24Hour={is24hourSource === 'device' ? uses24HourClock() : undefined}
        textColor={config?.pickerStyles?.textColor ?? TEXT_COLOR}
        rowsAround={1}
        onDateChange={actions.setSelectedValue}
      />
    </View>
  );
}
