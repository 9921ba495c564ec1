import { shown } from './fields.ts';
import type { Customer } from './journey.ts';
import { watchBodies } from './requests.ts';

export const control = ({ page }: Customer, role: 'button' | 'radio', name: string) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true });

/** The bodies of the bookings that the app sends from now on. */
export const watchBookings = ({ page }: Customer) => watchBodies(page, '/so/consultations');

/** From the button of one of the three online experts to the choice of the patient. */
export async function consult(customer: Customer, expert: number, category: string, language: string): Promise<void> {
  const { goTo, tap } = customer;
  await goTo('SecondOpinion', { screen: 'experts' });
  await control(customer, 'button', 'Consult Now').nth(expert).click();
  await control(customer, 'radio', category).click();
  await tap('Next');
  await control(customer, 'radio', language).click();
  await tap('Continue');
}

/** In place of the patients to choose from, a new customer has a form. */
export async function addPatient({ page, see, tap }: Customer, name: string): Promise<void> {
  await page.getByLabel('Name', { exact: true }).fill(name);
  await tap('Choose a gender');
  await tap('Female');
  await page.getByLabel('Age', { exact: true }).fill('29');
  await page.getByLabel('Weight', { exact: true }).fill('54');
  await tap('Submit');
  await see('Female | 29 years | 54 kgs');
  await tap('Submit');
}

export async function seeBalance(customer: Customer, balance: number): Promise<void> {
  await customer.goTo('WalletRecharge');
  await shown(customer, 'walletBalanceAmount').getByText(`₹${balance}`, { exact: true }).waitFor();
}
