/*
 * Opens each chapter of the component gallery by its tab and has the phone judge what is drawn a
 * second later.
 */
import { ok } from 'node:assert/strict';

import { story } from '../story.ts';
import { textOf } from '../view.ts';

story(
  'every view of the component library',
  async ({ goTo, phone, see, tap }) => {
    await goTo('Gallery');
    await see('Brand');
    const chapters = phone.controls.shown().filter(({ props }) => props.role === 'tab');
    // Without this, a gallery with no tabs would pass unseen.
    ok(chapters.length > 5, 'The gallery has lost its chapters');
    for (const chapter of chapters) {
      await tap(textOf(chapter));
      await phone.clock.pass(1000);
      phone.inspect();
    }
  },
  { platforms: ['android'] },
);
