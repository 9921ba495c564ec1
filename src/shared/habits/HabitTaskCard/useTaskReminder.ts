import { useState } from 'react';

import { logError } from '@/core/errors/logError';
import { list, record } from '@/core/shape';
import { noteSavedReminder, syncAtNextVisit, syncReminders } from '@/shared/habits/reminderSync';
import type { IReminderClick } from '@/shared/habits/ReminderText';
import type { ISwitchPress } from '@/shared/habits/ToggleSwitch';
import type { IReminderChoice } from '@/shared/habits/TrackerModal';
import * as phone from '@/utils/habitNotifications';
import { doesObjectExist } from '@/widgets/actions';
import type { CtaAction } from '@/widgets/ctaAction';

import { isOnAfterTime, switchRequest, timeRequest } from './reminderRequests';
import type { IHabitTaskCardProps } from './types';

export const reminderAnswer = record({ reminders: list(phone.habitReminderEntry) });

/** Saves a task's reminder, and keeps the phone's schedule in step with what was saved. */
export function useTaskReminder({ id = '', actions }: Pick<IHabitTaskCardProps, 'id' | 'actions'>) {
  const schedule = actions.displayNotificationPayload ?? phone.displayNotificationPayload;
  const cancel = actions.cancelTriggerNotification ?? phone.cancelTriggerNotification;
  const [isAsking, setAsking] = useState(false);

  /** Tells whether the back end has said that it has taken it. */
  async function save(onClickEventData: CtaAction, isOn: boolean): Promise<boolean> {
    let isSaved = false;
    await syncAtNextVisit();
    const actionData = { ...onClickEventData.actionData, refetch: syncReminders };
    await actions.onTaskCompleted?.({
      onClickEventData: { ...onClickEventData, actionData },
      callBack(outcome) {
        isSaved = true;
        noteSavedReminder();
        actions.handleReminderSaved?.(id, isOn);
        for (const entry of reminderAnswer(outcome?.data)?.reminders ?? []) {
          if (entry.active) schedule(entry);
          else cancel(entry.notificationId);
        }
      },
    });
    return isSaved;
  }

  async function saveTime({ secondAction, data }: IReminderChoice, wasOn: boolean): Promise<boolean> {
    if (!doesObjectExist(secondAction)) return false;
    const isOn = isOnAfterTime(secondAction, wasOn);
    const isSaved = await save(timeRequest(secondAction, id, wasOn, data.time), isOn);
    // The page's texts name the time.
    if (isSaved) actions.reloadData?.();
    return isSaved && isOn !== wasOn;
  }

  /** Ends once the sheet has been dealt with. Tells whether that has turned the reminder. */
  async function askForTime({ actionData }: CtaAction, secondAction: CtaAction | undefined, wasOn: boolean) {
    setAsking(true);
    const choice = await new Promise<IReminderChoice | undefined>((resolve) => {
      actions.setModalData?.({
        ...actionData,
        ...(doesObjectExist(secondAction) && { secondAction }),
        onModalDataSelected: resolve,
        onDismiss: () => resolve(undefined),
      });
      actions.setIsDisplayed?.(true);
    });
    setAsking(false);
    return choice ? saveTime(choice, wasOn) : false;
  }

  async function onButtonClick({ enable: wasOn, firstAction, secondAction, ...cta }: ISwitchPress): Promise<boolean> {
    if (wasOn || firstAction?.action !== 'OPEN_MODAL') return save(switchRequest(cta, id, wasOn), !wasOn);
    return askForTime(firstAction, secondAction, wasOn);
  }

  /** The text takes presses only while the reminder is on. */
  function onClickReminder({ firstAction, secondAction }: IReminderClick): void {
    if (!firstAction) return;
    if (firstAction.action === 'OPEN_MODAL') askForTime(firstAction, secondAction, true).catch(logError);
    else actions.onTaskCompleted?.({ onClickEventData: firstAction });
  }

  return { isAsking, onButtonClick, onClickReminder };
}
