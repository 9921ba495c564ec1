import { equal } from 'node:assert/strict';

import { slotAfter } from '../../../backend/calendar.ts';
import { ISHA } from '../../../backend/data/people.ts';
import { journey } from '../../journey.ts';
import { pickTomorrow, TOMORROW } from '../../slots.ts';

journey(
  'on the consult tab one appointment is moved and the other cancelled, once the back end agrees',
  async (customer) => {
    const { backend, logIn, open, page, see, tap } = customer;
    const { faults } = await backend('ZV');
    // Of the day on which this back end was made: a run may pass midnight.
    const [first, second] = [slotAfter(3, 11), slotAfter(5, 15)];
    const cardOf = ({ date }: { date: string }) => page.getByTestId('actionCard').filter({ hasText: date });
    const edit = (slot: { date: string }) => cardOf(slot).getByTestId('editAppointmentCta').click();
    await open('ZV');
    await logIn(ISHA.phoneNumber);
    await page.getByTestId('tab-consult').last().click();

    await edit(second);
    await see('Reschedule Appointment');
    await page.getByTestId('backdrop').click({ position: { x: 10, y: 100 } });
    await page.getByRole('menu').waitFor({ state: 'detached' });

    await edit(second);
    await tap('Reschedule Appointment');
    await pickTomorrow(customer);
    faults.set({ path: '/portal/consult/reschedule-appointment', kind: 'failing', times: 1 });
    await tap('Reschedule');
    await see('Some error has occurred, Please try again!');
    equal(await cardOf(second).count(), 1);
    await tap('Reschedule');
    await cardOf(TOMORROW).waitFor();
    equal(await cardOf(second).count(), 0);

    await edit(first);
    await tap('Cancel Appointment');
    await tap('Yes, cancel it');
    await cardOf(first).waitFor({ state: 'detached' });
    await cardOf(TOMORROW).waitFor();
    equal(await cardOf(first).count(), 0);
  },
);
