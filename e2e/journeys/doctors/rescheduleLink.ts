import { deepEqual } from 'node:assert/strict';

import { slotAfter } from '../../../backend/calendar.ts';
import { EARLIER_DOCTOR } from '../../../backend/data/consulting/doctors.ts';
import { ISHA } from '../../../backend/data/people.ts';
import { createPhone } from '../../../testing/phone.ts';
import { journey } from '../../journey.ts';
import { passLogin } from '../../login.ts';

const TOMORROW = slotAfter(1, 10);

interface NextAppointment {
  appointmentId: string;
  scheduleToken: string;
  appointmentDetailsCard: Record<string, string>;
}

journey('a guest follows a reschedule link through the login, and the appointment moves', async (customer) => {
  const { backend, open, page, see, tap } = customer;
  const phone = createPhone(await backend('ZV'));
  await phone.logIn(ISHA.phoneNumber);
  const nextAppointment = async () =>
    (await phone.ask('GET', 'consult/future-appointment')).data as unknown as NextAppointment;
  const { appointmentId, scheduleToken } = await nextAppointment();

  await open('ZV', `/reschedule?token=${scheduleToken}`);
  await passLogin(customer, ISHA.phoneNumber);

  await page.getByRole('radio', { name: EARLIER_DOCTOR.name, checked: true }).waitFor();
  await tap('Any expert');
  await tap('Hindi');
  await page.getByRole('radio', { name: 'Select Date' }).getByText(/\d\d/.exec(TOMORROW.date)![0]).click();
  await see(TOMORROW.slot);
  await page.getByTestId('modal').getByRole('button', { name: 'Reschedule' }).click();
  await see(TOMORROW.date);

  const { appointmentId: id, appointmentDetailsCard: card } = await nextAppointment();
  deepEqual(
    [id, card.date, card.time, card.language, card.doctor],
    [appointmentId, TOMORROW.date, TOMORROW.slot, 'Hindi', 'Dr. Kavita Iyer'],
  );
});
