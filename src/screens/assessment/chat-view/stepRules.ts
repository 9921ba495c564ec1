import type { IStepProps } from './types';

const CONTROLS = [
  'START_ASSESSMENT',
  'HEIGHT_SELECTION',
  'DATE_SELECTION',
  'SCHEDULE_APPOINTMENT',
  'IMAGE_UPLOAD',
  'VIEW_PRESCRIPTION',
] as const;

export type OptionUiType = (typeof CONTROLS)[number] | 'OPTIONS_LIST';

/** A step's control. One that is answered by typing has none. */
export const getOptionUiType = (uiType?: string, input?: string): OptionUiType | undefined =>
  CONTROLS.find((control) => control === uiType) ??
  (input === 'radio' || input === 'checkbox' ? 'OPTIONS_LIST' : undefined);

/** The step was answered before the form was resumed. */
export const isFromEarlier = ({ index, skipAnimationAndResetIndex: last }: IStepProps['state']): boolean =>
  typeof last === 'number' && index <= last;

/** Only the newest answer can be taken back, and none that may have booked a doctor. */
export function canUndo(state: IStepProps['state'], isSlotSent = false): boolean {
  const { index, instance, chatData = [], formComplete, isLoading } = state;
  const isFinal = isFromEarlier(state) || !!formComplete || isSlotSent || instance.question === 'book_slot_ia';
  return index === chatData.length - 2 && !isLoading && !isFinal;
}
