import { use, useEffect, useEffectEvent } from 'react';

import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import { IA_QuestionsContext, type SlotDate, slotText } from '@/stores/appointments';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { chooseSlot, type ISlotSelection } from './slotChoice';
import { SlotRow } from './SlotRow';

interface ISliderSelectAvailableProps {
  /** The chosen doctor's dates. */
  slots: { data: readonly SlotDate[] };
  selectedId: ISlotSelection;
  /** Gets the picked row and those above it; the rows below begin anew. */
  setSelectedId: (picked: ISlotSelection) => void;
  setButtonVisible: (isVisible: boolean) => void;
  fromScreen?: 'SCHEDULE_APPOINTMENT_BOTTOMSHEET' | 'CART' | 'CONSULT';
  /** Told on "CONSULT" alone. */
  setNoSlotsAvailable?: (areNone: boolean) => void;
}

/** The rows of the dates, the time windows and the slots. */
export function SliderSelectAvailable({
  slots: { data: dates },
  selectedId,
  fromScreen,
  ...on
}: ISliderSelectAvailableProps) {
  const { SUCCESS } = useTheme().DLS.COLOR;
  const categories = use(IA_QuestionsContext)?.state.selectedOptionsWithText.category;
  const { selection, times, slots } = chooseSlot(dates, selectedId);
  const { date, time, slot } = selection;

  const reportSlot = useEffectEvent(() =>
    analytics.trigger(EVENT_MAP.SLOT_CHANGED, {
      Slot_Selected: slotText(selection),
      Category: categories?.join(',') || 'Hair',
      Source: fromScreen === 'SCHEDULE_APPOINTMENT_BOTTOMSHEET' || fromScreen === 'CART' ? 'O' : 'DA',
    }),
  );
  useEffect(() => {
    if (slot) reportSlot();
  }, [slot]);

  const hasNoSlots = !slots?.length;
  const tellOwner = useEffectEvent((areNone: boolean) => on.setNoSlotsAvailable?.(areNone));
  useEffect(() => {
    if (fromScreen === 'CONSULT') tellOwner(hasNoSlots);
  }, [fromScreen, hasNoSlots]);

  function pick(picked: ISlotSelection): void {
    on.setSelectedId(picked);
    on.setButtonVisible(false);
  }

  return (
    <>
      {dates.length > 0 && (
        <SlotRow
          title="Select Date"
          itemWidth={90}
          data={dates.map(({ id = '', text, heading }) => ({ id, text, heading }))}
          activeKey={date}
          onChange={(id) => pick({ date: id })}
        />
      )}
      {/* A row that begins anew is scrolled to its beginning, by its key. */}
      {times.length > 0 && (
        <SlotRow
          key={date}
          title="Select Time"
          itemWidth={110}
          inActiveColor={SUCCESS[400]}
          data={times.map(({ id = '', time: span }) => ({ id, text: span?.replace('-', '\nto ') }))}
          activeKey={time}
          onChange={(id) => pick({ date, time: id })}
        />
      )}
      {slots?.length ? (
        <SlotRow
          key={`${date} ${time}`}
          title="Appointment Slot"
          itemWidth={160}
          data={slots.map(({ id = '', data: text }) => ({ id, text }))}
          activeKey={slot}
          onChange={(id) => pick({ date, time, slot: id })}
        />
      ) : (
        <Typography variant="body-base-regular" style={{ marginHorizontal: 10 }}>
          No slots available!
        </Typography>
      )}
    </>
  );
}
