import { fireEvent, render, screen } from '@testing-library/react-native';
import { CardPage, holdCalls } from '@testing/cardPage';
import { StyleSheet } from 'react-native';

import { AskedAt, nextMoment } from '@/core/answers';

import ProgressTrackerCard from '.';

jest.mock('@/session/api');
beforeEach(() => jest.clearAllMocks());

/** From an answer of its own. */
const card = (isEnable?: boolean) => (
  <AskedAt value={nextMoment()}>
    <CardPage
      draw={({ onCtaClick }) => (
        <ProgressTrackerCard
          data={{
            titleSection: { title: 'Order 7' },
            progressStages: [{ title: 'Placed' }],
            footerSection: { button: { label: 'Confirm', isEnable } },
            firstAction: { action: 'ENDPOINT' },
          }}
          actions={{ onProgressTrackerCardClick: onCtaClick }}
        />
      )}
    />
  </AskedAt>
);

async function openCard() {
  const calls = holdCalls();
  const { rerender } = await render(card(true));
  const press = () => fireEvent.press(screen.getByText('Confirm'));
  return {
    calls,
    rerender,
    press,
    /** Without an answer the call fails. */
    call: async (answer?: object) => {
      await press();
      expect(screen.getByRole('button')).toBeBusy();
      await calls.answer(answer);
      expect(screen.getByRole('button')).not.toBeBusy();
    },
  };
}

test.each([{}, { disableCta: true }, { timerData: { timer: 60_000 } }])(
  'the button rests after a call that was answered by %j, until the page enables it anew',
  async (data) => {
    const { call, calls, press, rerender } = await openCard();
    await call({ data });
    await press();
    expect(calls.count()).toBe(1);

    await rerender(card(false));
    await press();
    expect(calls.count()).toBe(1);
    await rerender(card(true));
    await call();
    expect(calls.count()).toBe(2);
  },
);

test('after a call that failed the customer can try again', async () => {
  const { call, calls } = await openCard();
  await call();
  await call();
  expect(calls.count()).toBe(2);
});

test('without word of it the button can’t be pressed', async () => {
  await render(card());
  expect(screen.getByRole('button')).toBeDisabled();
});

test.each([
  [{}, '#abcdef'],
  [{ isDelayed: true }, '#fedcba'],
])('a card %j takes the colour that the page has for it', async (state, backgroundColor) => {
  const bgColor = { default: '#abcdef', delayed: '#fedcba' };
  await render(
    <ProgressTrackerCard data={{ titleSection: { title: 'Order 7' }, styleColors: { bgColor }, ...state }} />,
  );
  expect(StyleSheet.flatten(screen.root?.props.style)).toMatchObject({ backgroundColor });
});
