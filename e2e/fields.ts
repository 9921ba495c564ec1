import type { Customer } from './journey.ts';

/** Covered screens stay in the page, unseen. */
export const shown = ({ page }: Customer, testId: string) => page.getByTestId(testId).filter({ visible: true });

export const field = ({ page }: Customer, name: string) => page.getByRole('textbox', { name, exact: true });

/** Fills the fields of a form, by their spoken labels. */
export async function fill(customer: Customer, texts: Record<string, string>): Promise<void> {
  for (const [name, text] of Object.entries(texts)) {
    const input = field(customer, name);
    // A sheet that is still fading would take the focus back in the middle of the typing.
    await customer.page.getByTestId('modal').filter({ hasNot: input }).last().waitFor({ state: 'detached' });
    await input.fill(text);
  }
}
