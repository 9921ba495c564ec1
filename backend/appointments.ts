import { isPlainObject, sortBy } from 'es-toolkit';

import { allSlots, freeDates, isSameSlot, type Slot, slotFromNow } from './calendar.ts';
import { DOCTOR_ON_DUTY, fieldOf } from './data/consulting/doctors.ts';
import { textOf } from './requests.ts';

export interface Appointment extends Slot {
  appointmentId: string;
  scheduleToken: string;
  customerId: string;
  /** The fields of the doctors. */
  categories: readonly string[];
  doctor: string;
  language: string;
  /** A call right away, which takes no slot of the calendar. */
  immediate: boolean;
  /** "O" while an order is waiting for it. */
  source: 'DA' | 'O';
  /** How far the customer has prepared it. Without one, the doctor still waits for photos. */
  stage?: 'APPOINTMENT_BASIC_DETAILS' | 'IMAGE_UPLOAD_COMPLETED' | 'UPCOMING_APPOINTMENT';
}

type Wish = Slot & Pick<Appointment, 'customerId' | 'categories'> & Partial<Appointment>;

/** None when the list is empty or holds an empty category. */
export function fieldsIn(categories: unknown): string[] | undefined {
  const texts = Array.isArray(categories) ? categories.map(textOf) : [];
  return texts.length > 0 && texts.every(Boolean) ? texts.map(fieldOf) : undefined;
}

/** The appointments of a back end, and what they leave of the calendar. */
export function newAppointments() {
  const booked = new Set<Appointment>();
  const desk = { isInstantCallOn: false };
  let lastNumber = 20_417;

  const isTaken = (slot: Slot) => [...booked].some((it) => !it.immediate && isSameSlot(it, slot));

  function add(wish: Wish): Appointment {
    const appointmentId = `DA-${++lastNumber}`;
    const appointment: Appointment = {
      appointmentId,
      scheduleToken: `schedule-${appointmentId}`,
      doctor: DOCTOR_ON_DUTY,
      language: 'English',
      immediate: false,
      source: 'DA',
      ...wish,
    };
    booked.add(appointment);
    return appointment;
  }

  /** The slot that a request asks for, or why it can't have it. */
  function findSlot(date: unknown, slot: unknown, immediate: boolean): Slot | 'full' | 'unknown' {
    if (immediate) return desk.isInstantCallOn ? slotFromNow() : 'full';
    const wanted = { date: textOf(date), slot: textOf(slot) };
    if (!allSlots().some((known) => isSameSlot(known, wanted))) return 'unknown';
    return isTaken(wanted) ? 'full' : wanted;
  }

  function closestFreeSlot(): Slot | undefined {
    const [day] = freeDates(isTaken);
    return day && { date: day.id, slot: day.times[0]!.data.slots[0]!.id };
  }

  return {
    desk,
    add,
    findSlot,
    all: () => [...booked],
    freeDates: () => freeDates(isTaken),
    cancel: (appointment: Appointment) => booked.delete(appointment),

    /** From the earliest. */
    of(customerId: string): Appointment[] {
      const week = allSlots();
      const own = [...booked].filter((it) => it.customerId === customerId);
      return sortBy(own, [(it) => (it.immediate ? -1 : week.findIndex((slot) => isSameSlot(slot, it)))]);
    },

    /** For an order that is placed. The order stands also when its slot has gone: it gets the closest one. */
    bookWithOrder(customerId: string, bookSlotData: unknown): Appointment | undefined {
      const categories = isPlainObject(bookSlotData) && fieldsIn(bookSlotData.category);
      if (!categories) return undefined;
      const isInstant = bookSlotData.immediate === true;
      const found = findSlot(bookSlotData.date, bookSlotData.slot, isInstant);
      const slot = typeof found === 'string' ? closestFreeSlot() : found;
      const language = textOf(bookSlotData.language) || 'English';
      const immediate = isInstant && slot === found;
      return slot && add({ ...slot, customerId, categories, language, immediate, source: 'O' });
    },
  };
}
