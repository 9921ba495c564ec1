/*
 * Draws the button below the sections and passes on a press with a chosen part of the card's data.
 * Without a label there is no button.
 */
import { pick } from 'es-toolkit';

import type { Shaped } from '@/core/shape';
import { useTheme } from '@/lumo/src/theme';

import { CardButton } from './CardButton';
import type { trackerButton } from './shape';

type TrackerButton = Shaped<typeof trackerButton>;

/**
 * Serves twice: as the type of the click and as the keys picked at run time, so a field added here
 * reaches both.
 */
const HANDED_ON = [
  'isOpenRewards',
  'ctaAction',
  'btnAction',
  'btnActionData',
  'action',
  'actionData',
  'code',
  'category',
] as const;

export type HabitTrackerClick = Pick<TrackerButton, (typeof HANDED_ON)[number]> & { event: string };

export interface IHabitTrackerButtonProps extends TrackerButton {
  nativeId?: string;
  actions: { onHabitHairTrackerClick?: (click: HabitTrackerClick) => void };
}

/** Leads from the card to the whole programme. */
export function HabitTrackerButton({ label, nativeId, actions, ...button }: IHabitTrackerButtonProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  if (!label) return null;
  // `HabitHomePage` spreads its whole `data` into this component; `pick` keeps the sections and
  // colours out of the click.
  const click = { ...pick(button, HANDED_ON), event: button.analytics?.CARD_CLICKED ?? '' };
  return (
    <CardButton
      label={label}
      color={button.btnLabelColor ?? COLOR.TEXT.BRAND_TEXT}
      backgroundColor={button.btnBgColor ?? COLOR.BACKGROUND[100]}
      isDisabled={button.isDisabled}
      nativeId={nativeId}
      style={{ minHeight: SIZE[6], marginHorizontal: SIZE[2] }}
      onPress={() => actions.onHabitHairTrackerClick?.(click)}
    />
  );
}
