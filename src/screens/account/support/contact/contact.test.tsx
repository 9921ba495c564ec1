import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { navigate } from '@/core/navigation/navigationRef';

import { ContactUs } from './ContactUs';
import { ContactUsSections } from './ContactUsSections';
import { EMAIL } from './formFields';
import { SectionCard } from './SectionCard';
import { customerSections } from './shape';

jest.mock('@/core/navigation/navigationRef', () => ({
  ...jest.requireActual('@/core/navigation/navigationRef'),
  navigate: jest.fn(),
}));

const open = jest.spyOn(Linking, 'openURL');
beforeEach(() => open.mockClear().mockResolvedValue());

test.each([
  [{ id: 'EMAIL' }, [], [['EMAIL']]],
  [{ id: 'EMAIL', link: 'mailto%3Acare%2540x' }, [['mailto:care%40x']], []],
  [{ id: 'OFFER', link: 'https://x.example/100%' }, [['https://x.example/100%']], []],
  [{ id: 'Address', link: 'https://maps.example' }, [], []],
])('the row %j opens %j and tells its host %j', async (row, opened, told) => {
  const onContactSupportClick = jest.fn();
  await render(<ContactUs contactData={[{ ...row, title: 'Row' }]} actions={{ onContactSupportClick }} />);
  await fireEvent.press(screen.getByText('Row'));
  expect([open.mock.calls, onContactSupportClick.mock.calls]).toEqual([opened, told]);
});

test('the WhatsApp card is counted, and its link is not decoded', async () => {
  const link = 'https://wa.me/91?text=a%26b';
  const triggerSupportInitiatedEvent = jest.fn();
  await render(<ContactUs whatsAppData={{ title: 'WhatsApp', link }} actions={{ triggerSupportInitiatedEvent }} />);
  await fireEvent.press(screen.getByText('WhatsApp'));
  expect(triggerSupportInitiatedEvent).toHaveBeenCalledTimes(1);
  expect(open.mock.calls).toEqual([[link]]);
});

test('each answer replaces the cards, unless it says nothing of them; they go with the login', async () => {
  const sections = (answer: object, isLoggedIn = true) => (
    <ContactUsSections state={{ isLoggedIn, contactUsSectionsData: customerSections(answer) }} />
  );
  const titles = () => screen.queryAllByText(/^Card/).map(({ props }) => props.children);
  await render(sections({ emptyState: { title: 'Card A' } }));
  const steps: [object, string[]][] = [
    [{}, ['Card A']],
    [{ sections: [], emptyState: { title: 'Card A' } }, []],
    [
      {
        sections: [
          { cards: [{ title: 'Card B' }], emptyState: { title: 'Card C' } },
          { emptyState: { title: 'Card D' } },
        ],
      },
      ['Card B', 'Card D'],
    ],
  ];
  for (const [answer, shown] of steps) {
    await screen.rerender(sections(answer));
    expect(titles()).toEqual(shown);
  }
  await screen.rerender(sections({}, false));
  await screen.rerender(sections({}));
  expect(titles()).toEqual([]);
});

test.each([
  [
    { type: 'RescheduleAppointmentInterstitial', scheduleToken: 't' },
    { tokenFromUrl: 't', keyForForeGroundUsage: expect.any(Number) },
  ],
  [{ type: 'DownloadPrescriptionScreen', id: 7 }, { isPastAppointments: true }],
  [{ type: 'MyProfileOrder' }, {}],
])('a card with %j opens its screen', async (action, added) => {
  await render(<SectionCard ctaText="Open" ctaLink="/x" action={action} />);
  await fireEvent.press(screen.getByText('Open'));
  expect(navigate).toHaveBeenLastCalledWith(action.type, { ...action, ...added });
});

test('a card that leads nowhere has no button, and its words stay apart', async () => {
  await render(<SectionCard ctaText="Open" ctaLink="/x" description={'\n  With <b>Dr Rao</b>\n  today<br>  at 5'} />);
  expect(screen.queryByText('Open')).toBeNull();
  expect(screen.getByText('With Dr Rao today\nat 5', { normalizer: (text) => text })).toBeTruthy();
});

test.each([
  ['a.b+c@mail.example.in', true],
  ['"a b"@[300.1.1.1]', true],
  ['a..b@example.com', false],
  ['a@example.c', false],
  ['a@example.com ', false],
])('"%s" is an e-mail address: %s', (text, isOne) => expect(EMAIL.EMAIL_REGEX.test(text)).toBe(isOne));
