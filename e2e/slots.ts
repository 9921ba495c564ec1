import { slotAfter } from '../backend/calendar.ts';
import type { Customer } from './journey.ts';

export const TOMORROW = slotAfter(1, 10);

/** In an open booking sheet. */
export async function pickTomorrow({ page, tap }: Customer, slot = TOMORROW.slot): Promise<void> {
  await tap(/^Date: /);
  await page.getByRole('radio', { name: TOMORROW.date }).click();
  await tap(/^Time: /);
  await page.getByRole('radio', { name: '10:00 AM-10:30 AM' }).click();
  await tap(slot);
}
