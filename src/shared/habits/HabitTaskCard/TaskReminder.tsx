import { useState } from 'react';
import { View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { ReminderText } from '@/shared/habits/ReminderText';
import { ToggleSwitch } from '@/shared/habits/ToggleSwitch';
import * as phone from '@/utils/habitNotifications';

import { generateStyles } from './HabitTaskCard.styles';
import type { IHabitTaskCardProps } from './types';
import { useTaskReminder } from './useTaskReminder';

export function TaskReminder({ id, index, title, reminder, toggleSwitch, actions, ...card }: IHabitTaskCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { isAsking, onButtonClick, onClickReminder } = useTaskReminder({ id, actions });
  const isSavedOn = card.toggleSwitchState?.enable ?? false;
  const [shown, setShown] = useState({ enable: isSavedOn });
  const { checkPermission = phone.checkPermission, setShowBottomSheet, setPermission } = actions;
  return (
    <>
      <View style={styles.divider} />
      <View style={styles.row}>
        <ReminderText
          {...reminder}
          toggleSwitchState={{ enable: toggleSwitch ? shown.enable : isSavedOn }}
          actions={{ onClickReminder }}
        />
        {toggleSwitch && (
          <ToggleSwitch
            {...toggleSwitch}
            id={id}
            index={index}
            isEnable={isSavedOn}
            toggleSwitchState={isAsking}
            disableToggleSwitch={card.disableToggleSwitch}
            accessibilityLabel={`Reminder: ${title?.text ?? ''}`}
            actions={{
              onButtonClick,
              checkPermission,
              setShowBottomSheet,
              setPermission,
              setToggleSwitchState: setShown,
            }}
          />
        )}
      </View>
    </>
  );
}
