import type { Page } from 'playwright-core';

/** The step that shows. The screen beneath the flow stays in the page, and has texts like the step's. */
export function onboardingStep(page: Page) {
  const layer = page.getByTestId('onboarding');
  const named = (text: string) =>
    layer
      .getByText(text, { exact: true })
      .or(layer.getByLabel(text, { exact: true }))
      .first();
  return {
    see: (text: string) => named(text).waitFor(),
    /** One after the other. */
    async tap(...texts: string[]) {
      for (const text of texts) await named(text).click();
    },
    type: (field: string, text: string) => layer.getByTestId(field).fill(text),
  };
}
