import type { Customer } from './journey.ts';

export const field = ({ page }: Customer, name: string) => page.getByRole('textbox', { name, exact: true });

/** Fills the fields of a form, by their spoken labels. */
export async function fill(customer: Customer, texts: Record<string, string>): Promise<void> {
  for (const [name, text] of Object.entries(texts)) await field(customer, name).fill(text);
}
