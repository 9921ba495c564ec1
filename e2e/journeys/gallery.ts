import { ok } from 'node:assert/strict';

import { BRAND_CODES } from '../../scripts/brand.ts';
import { journey } from '../journey.ts';

for (const brand of BRAND_CODES) {
  journey(`${brand} shows every view of the component library`, async ({ open, page, see }) => {
    await open(brand, '/gallery');
    await see('Brand');
    const tabs = await page.getByRole('tab').all();
    ok(tabs.length > 5, 'The gallery has lost its chapters');
    for (const tab of tabs) {
      await tab.click();
      await page.getByRole('tab', { selected: true, name: (await tab.textContent()) ?? '' }).waitFor();
    }
  });
}
