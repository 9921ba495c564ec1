import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import ProgressTrackerCard from '.';
import type { ICtaPress } from '../../actions';

const onProgressTrackerCardClick = jest.fn<void, [ICtaPress]>();
beforeEach(() => jest.clearAllMocks());

const card = (isEnable?: boolean, isEndPointCalled = false) => (
  <ProgressTrackerCard
    data={{
      titleSection: { title: 'Order 7' },
      progressStages: [{ title: 'Placed' }],
      footerSection: { button: { label: 'Confirm', isEnable } },
      firstAction: { action: 'ENDPOINT' },
      isEndPointCalled,
    }}
    actions={{ onProgressTrackerCardClick }}
  />
);

async function openCard() {
  const { rerender } = await render(card(true));
  const press = () => fireEvent.press(screen.getByText('Confirm'));
  return {
    rerender,
    press,
    /** The page makes the call that a press asks for. */
    call: async (data?: object) => {
      await press();
      await rerender(card(true, true));
      expect(screen.getByRole('button')).toBeBusy();
      if (data) await act(() => onProgressTrackerCardClick.mock.lastCall![0].callBack?.({ action: 'ENDPOINT', data }));
      await rerender(card(true));
      expect(screen.getByRole('button')).not.toBeBusy();
    },
  };
}

test('the button rests after a call that succeeded, until the page enables it anew', async () => {
  const { call, press, rerender } = await openCard();
  await call({});
  await press();
  expect(onProgressTrackerCardClick).toHaveBeenCalledTimes(1);

  await rerender(card(false));
  await press();
  expect(onProgressTrackerCardClick).toHaveBeenCalledTimes(1);
  await rerender(card(true));
  await press();
  expect(onProgressTrackerCardClick).toHaveBeenCalledTimes(2);
});

test('after a call that failed the customer can try again', async () => {
  const { call } = await openCard();
  await call();
  await call();
  expect(onProgressTrackerCardClick).toHaveBeenCalledTimes(2);
});

test.each([
  [{ disableCta: true }, 1],
  [{}, 2],
])('on a page that doesn’t tell of its calls, the answer %j decides', async (data, calls) => {
  const { press } = await openCard();
  await press();
  await act(() => onProgressTrackerCardClick.mock.lastCall![0].callBack?.({ action: 'ENDPOINT', data }));
  await press();
  expect(onProgressTrackerCardClick).toHaveBeenCalledTimes(calls);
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
