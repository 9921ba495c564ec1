import { screen } from '@testing-library/react-native';
import { mountApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';
import { createStandIn } from '@testing/standIn';

import { MEERA } from '../backend/data/people.ts';

test.each<{ name: string; params?: object }>([
  { name: 'ContactSync' },
  { name: 'HabitHome' },
  { name: 'MyProfile' },
  { name: 'SelfAssessmentReport', params: { formId: 'sample-kit' } },
  { name: 'SOConsultationMenu', params: { consultationId: 1 } },
  { name: 'SOGenericForm', params: { formId: 'consult' } },
])('$name says that an empty answer holds nothing, and can be tried again', async ({ name, params }) => {
  const standIn = createStandIn();
  const { fetch } = standIn;
  const app = await mountApp({ customer: MEERA, standIn });
  standIn.fetch = async (input, init) => {
    // The frame around the screens of the second opinion isn't what is looked at here.
    if (/\/so\/(config|me)$/.test(input instanceof Request ? input.url : String(input))) return fetch(input, init);
    return Response.json({ isError: false, status: true, data: {} });
  };
  await openScreen(name, params);
  await app.until(() => expect(screen.queryAllByText(/^(Try again|Refresh)$/)).toHaveLength(1));
});
