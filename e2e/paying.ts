import type { Locator } from 'playwright-core';

import type { Customer } from './journey.ts';

/** Puts products into the cart, by SKU, and goes through the cart to the payment page. */
export async function openPaymentPage(customer: Customer, products: Record<string, number> = { ZV1006: 2 }) {
  await customer.goTo('ATCInterstitial', { products });
  await leaveCartForPayment(customer);
}

export async function leaveCartForPayment({ see, tap }: Customer): Promise<void> {
  await tap('Place Order');
  await see('SkyTrail miles');
}

/** Selects a way to pay, in its group if it has one, and returns its button. */
export async function chooseMethod({ page }: Customer, code: string, group?: string): Promise<Locator> {
  const open = async (control: Locator, state: string) => {
    if ((await control.getAttribute(state)) !== 'true') await control.click();
  };
  if (group) await open(page.getByTestId(`section-${group}`), 'aria-expanded');
  await open(page.getByTestId(`method-${code}`), group ? 'aria-checked' : 'aria-expanded');
  return page.getByTestId(`pay-${code}`);
}

/** Ends the visit in the sheet that stands in for all providers. */
export const answerProvider = ({ page }: Customer, choice = 'Pay'): Promise<void> =>
  page.getByTestId('providerSheet').getByText(choice, { exact: true }).click();

/** Two presses with no answer of the back end between them, however fast that is. */
export const pressTwice = (button: Locator): Promise<void> =>
  button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

/** Waits until the thank-you flow has led to the orders, with a new one among them; a failure leads to the cart. The stand-in's slowest payment takes 15 s. */
export const seeThanked = ({ page }: Customer): Promise<void> =>
  page
    .getByText(/^#[A-Z]{2}2\d{5}$/)
    .filter({ visible: true })
    .first()
    .waitFor({ timeout: 30_000 });
