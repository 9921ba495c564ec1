import { deepEqual, equal } from 'node:assert/strict';

import { MEERA, ONE_TIME_PASSWORD, ROHAN } from '../../../backend/data/people.ts';
import { journey } from '../../journey.ts';
import { scrollTo } from '../../scrolling.ts';

const FIRST = 'What can I do about hair fall after a shower?';
const [UNLIKED, LIKED] = ['Like question, 4 likes', 'Unlike question, 5 likes'];

journey(
  "a guest's like of an open question leads through the login; like and bookmark stay, but not for the next customer",
  async ({ goTo, logIn, logOut, open, page, see, tap }) => {
    const control = (label: string) => page.getByLabel(label, { exact: true }).filter({ visible: true }).first();
    await open('ZV');
    await goTo('SecondOpinion');
    await tap(FIRST);
    await tap(UNLIKED);
    await see('Enter Your Phone Number');
    await page.getByTestId('phoneNumber').filter({ visible: true }).fill(MEERA.phoneNumber);
    await tap('Get OTP');
    await see(`OTP Sent to ${MEERA.phoneNumber}`);
    await page.getByTestId('otp').filter({ visible: true }).fill(ONE_TIME_PASSWORD);
    await see('Book Consultation');
    await Promise.all([page.waitForResponse('**/so/likes'), tap(UNLIKED)]);
    await control(LIKED).waitFor();
    await tap('Bookmark');
    await tap('Back');
    await see('Search what others have asked');
    await control(LIKED).waitFor();

    await open('ZV');
    await goTo('MyProfile');
    await tap('My Bookmarks');
    await see(FIRST);
    await control(LIKED).waitFor();
    for (const press of ['Remove bookmark', 'Bookmark']) await tap(press);

    await logOut();
    await logIn(ROHAN.phoneNumber);
    await goTo('SOBookmarks');
    await see('Nothing here...');
    await tap('Discover Expert Opinions');
    // Her like is somebody else's now.
    await control('Like question, 5 likes').waitFor();
    equal(await page.getByLabel(/^Unlike|^Remove bookmark/).count(), 0);
  },
);

journey(
  "the community's tab recovers from a failure, pages, keeps its list and filters; a shared link opens its question",
  async ({ backend, open, page, see, tap }) => {
    const { faults } = await backend('YL');
    faults.set({ path: '/so/config', kind: 'failing', times: 1 });
    await open('YL');
    await tap('Doctors');
    await see('Something went wrong');
    await tap('Try again');
    await see('What can I do about low vitamin D?');

    faults.set({ path: '/so/questions', kind: 'failing' });
    await scrollTo(page, 'Could not load more questions. Please try again.');
    await see('What can I do about sweaty feet?');
    faults.clear();
    await page.mouse.wheel(0, -1500);
    await page.waitForFunction(() => document.querySelector('[data-testid="questionListing"]')!.scrollTop < 2000);
    await scrollTo(page, 'Should I see a doctor about low vitamin D?');

    await tap('Concern');
    await tap('Hygiene');
    await tap('Status');
    await tap('Not answered yet');
    await see('What can I do about body odour?');
    const cards = page.getByTestId('questionCard');
    await cards.nth(2).waitFor({ state: 'detached' });
    deepEqual(await cards.getByText(/\?$/).allTextContents(), [
      'What can I do about body odour?',
      'Do home remedies help with sweaty feet?',
    ]);

    await open('YL', '/l?id=101&isGeneric=true&targetRoute=SOQuestion');
    await see('Thank you, doctor. Can I start right away?');
  },
);
