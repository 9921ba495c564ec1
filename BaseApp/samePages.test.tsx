/*
 * Opens three links in a row for each page: the first, a second with another value, then the first
 * again. The second has to push another copy of the screen, and the third has to return to the
 * copy beneath it.
 */
import { act } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';

import { navigationRef } from '@/core/navigation/navigationRef';
import { RouteActions } from '@/core/navigation/routeActions';

import { MEERA } from '../backend/data/people.ts';

const PAGES = [
  ['ProductPage', 'urlKey=onion-shampoo', 'urlKey=ketoconazole-shampoo'],
  ['UnifiedForm', 'source=form', 'source=dav2'],
  ['FormChat', 'waCategory=hair', 'waCategory=skin'],
  ['MiniAssessment', 'category=hair', 'category=skin'],
  ['AssessmentQuestions', 'type=weekly', 'type=monthly'],
  ['SODoctorProfile', 'doctorId=1', 'doctorId=2'],
  ['SOQuestion', 'id=1', 'id=2'],
  ['SOGenericForm', 'formId=1', 'formId=2'],
] as const;

test('a link to another product, form, expert or question leaves the open one as it is, and leads back to it', async () => {
  const app = await mountApp({ customer: MEERA });
  const wrong: unknown[] = [];
  for (const [screen, first, second] of PAGES) {
    const stacks: string[][] = [];
    for (const fields of [first, second, first]) {
      await app.openLink(`zorvan://open?isGeneric=true&targetRoute=${screen}&${fields}`);
      stacks.push(app.stack());
    }
    // Joining turns each inner list into names with commas, so SOQuestion should give
    // "Root,SOQuestion Root,SOQuestion,SOQuestion Root,SOQuestion".
    if (stacks.join(' ') !== `Root,${screen} Root,${screen},${screen} Root,${screen}`) wrong.push(stacks);
    // All pages share one mounted app, and the next comparison counts on starting from Root.
    await act(async () => navigationRef.dispatch(RouteActions.popToTop()));
  }
  expect(wrong).toEqual([]);
});
