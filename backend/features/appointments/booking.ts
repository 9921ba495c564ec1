/*
 * Registers four POST routes over one shared store of appointments: one offers the doctors with
 * their free dates, the others book, move and cancel. Booking and moving take the same path: the
 * slot is looked up first, a text from that lookup goes to `decline`, and an object is merged into
 * the appointment that `confirm` sends back. Moving and cancelling search only the appointments of
 * the customer in the request context, so a token or id from another customer finds nothing.
 */
import type { Context } from 'hono';

import type { Sent } from '@/core/shape';
import type { bookedAppointment } from '@/stores/appointments/appointmentRecords';

import { ok, refuse } from '../../answers.ts';
import { type Appointment, fieldsIn, newAppointments } from '../../appointments.ts';
import { newCustomers } from '../../customers.ts';
import { consultInfoBanner } from '../../data/consulting/consultInfoBanner.ts';
import { DOCTOR_ON_DUTY, EARLIER_DOCTOR } from '../../data/consulting/doctors.ts';
import { ISHA } from '../../data/people.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

export const NO_CATEGORY = 'Please choose what the consultation is about.';

/**
 * The slot is one text with a hyphen between its two ends, so '10-11' would go out as start '10'
 * and end '11'.
 */
function confirm(c: Context, { appointmentId, scheduleToken, date, slot }: Appointment) {
  const [slotStartTime, slotEndTime] = slot.split('-');
  return ok(c, {
    id: appointmentId,
    schedule_token: scheduleToken,
    appointmentDate: date,
    slotStartTime,
    slotEndTime,
  } satisfies Sent<typeof bookedAppointment>);
}

/**
 * A full slot goes out through `ok` with a flag, so a client has to read `Slot_Full` to tell it
 * from a booking. Only an unknown slot becomes a 400.
 */
const decline = (c: Context, reason: 'full' | 'unknown') =>
  reason === 'full' ? ok(c, { Slot_Full: true }) : refuse(c, 400, 'There is no such slot.');

/**
 * Every id but that of the earlier doctor, a missing one included, falls to the doctor on duty. So
 * 'scheduleWithAnyExpert' needs no case of its own.
 */
const doctorFor = (id: unknown) => (id === EARLIER_DOCTOR.id ? EARLIER_DOCTOR.name : DOCTOR_ON_DUTY);

/** The free slots, and taking, changing and giving back one of them. */
export const booking: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  const appointments = shared(newAppointments);

  api.post('/consult/confirm-appointment', record, (c) => {
    if (!fieldsIn(c.req.valid('json').category)) return refuse(c, 400, NO_CATEGORY);
    const selectAvailable = { data: [{}, { data: appointments.freeDates() }] };
    const { id, name, qualification } = EARLIER_DOCTOR;
    const earlierDoctor = { id, title: name, subtitle: qualification, selectAvailable };
    const anyExpert = { id: 'scheduleWithAnyExpert', title: 'Any expert', subtitle: 'The first who is free' };
    return ok(c, {
      isIAAvailable: appointments.desk.isInstantCallOn,
      consultInfoBanner: consultInfoBanner(new URL(c.req.url).origin),
      selectDoctor: {
        title: 'Choose a doctor',
        data: [customers.whoAsks(c)?.id === ISHA.id ? earlierDoctor : {}, { ...anyExpert, selectAvailable }],
      },
    });
  });

  api.post('/consult/book-slot', customers.only, record, (c) => {
    const body = c.req.valid('json');
    const categories = fieldsIn(body.category);
    if (!categories) return refuse(c, 400, NO_CATEGORY);
    const immediate = body.immediate === true;
    const slot = appointments.findSlot(body.date, body.slot, immediate);
    // `findSlot` gives either a text with the reason or the slot's fields. This check has to come
    // before the spread below, which would otherwise spread a text into single characters.
    if (typeof slot === 'string') return decline(c, slot);

    const wish = { categories, immediate, language: textOf(body.language) || 'English' };
    const customerId = c.get('customer').id;
    return confirm(c, appointments.add({ ...slot, ...wish, customerId, doctor: doctorFor(body.doctor_id) }));
  });

  api.post('/consult/reschedule-appointment', customers.only, record, (c) => {
    const body = c.req.valid('json');
    const own = appointments.of(c.get('customer').id).find((it) => it.scheduleToken === body.schedule_token);
    if (!own) return refuse(c, 403, 'This is not one of your appointments.');
    const immediate = body.immediate === true;
    const slot = appointments.findSlot(body.appointment_date, body.slot, immediate);
    if (typeof slot === 'string') return decline(c, slot);

    const language = textOf(body.language) || own.language;
    const doctor = doctorFor(body.selected_doctor_id_for_reschedule);
    // Changes the found appointment instead of adding another, so whatever neither `slot` nor the
    // last object names, such as its categories, stays as it was.
    return confirm(c, Object.assign(own, slot, { immediate, language, doctor }));
  });

  api.post('/consult/cancel', customers.only, record, (c) => {
    const { id } = c.get('customer');
    const { patientId, appointmentId } = c.req.valid('json');
    const own = appointments.of(id).find((it) => it.appointmentId === appointmentId);
    // `cancel` runs only when the appointment is the customer's own and the patient id matches.
    // The answer has the same `errorCode` either way, so `status` alone tells the outcome.
    const status = own !== undefined && patientId === id && appointments.cancel(own);
    return c.json({ isError: false, message: '', errorCode: 200, status, data: { status } });
  });
};
