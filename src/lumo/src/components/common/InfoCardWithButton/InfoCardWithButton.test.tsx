import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { AskedAt, nextMoment } from '@/core/answers';

import { type IInfoCardWithButtonProps, InfoCardWithButton, type UseActionsHook } from '.';

/** A chain of one action. */
const useActionsHook: UseActionsHook = ({ state, actions }) => {
  const [isPressed, setIsPressed] = useState(false);
  const handleOnClick = () => {
    setIsPressed(true);
    actions.onTaskCompleted({
      onClickEventData: state.firstAction ?? {},
      callBack: (answer = {}) => {
        setIsPressed(false);
        actions.handleOnSuccess(answer);
      },
    });
  };
  return { state: { isLoading: isPressed && state.isEndPointCalled }, actions: { handleOnClick } };
};

const onInfoCardCtaClick = jest.fn();
const callBack = (answer?: object) => act(() => onInfoCardCtaClick.mock.lastCall?.[0].callBack(answer));

type Props = IInfoCardWithButtonProps['button'] & { isCalling?: boolean; askedAt?: number };

function Card({ isCalling = false, askedAt = 0, ...button }: Props) {
  return (
    <AskedAt value={askedAt}>
      <InfoCardWithButton
        useActionsHook={useActionsHook}
        button={{ text: 'Claim', successText: 'Claimed', firstAction: { action: 'ENDPOINT' }, ...button }}
        actions={{ onInfoCardCtaClick }}
        dynamicState={{ isEndPointCalled: isCalling }}
      />
    </AskedAt>
  );
}

const isEnabled = () => !screen.getByRole('button').props.accessibilityState?.disabled;

beforeEach(() => onInfoCardCtaClick.mockClear());

test('a claim that succeeds is shown as done until the page’s next answer', async () => {
  const { rerender } = await render(<Card />);
  await fireEvent.press(screen.getByText('Claim'));
  expect(onInfoCardCtaClick.mock.calls).toMatchObject([[{ onClickEventData: { action: 'ENDPOINT' } }]]);

  await rerender(<Card isCalling />);
  expect(screen.getByText('Claim')).not.toBeVisible();
  expect(isEnabled()).toBe(false);

  await callBack({ action: 'ENDPOINT' });
  await rerender(<Card />);
  expect(screen.getByText('Claimed')).toBeVisible();
  expect(isEnabled()).toBe(false);

  await rerender(<Card askedAt={nextMoment()} />);
  expect(screen.getByText('Claim')).toBeVisible();
  expect(isEnabled()).toBe(true);
});

test('a claim that fails can be tried again', async () => {
  const { rerender } = await render(<Card />);
  await fireEvent.press(screen.getByText('Claim'));
  await rerender(<Card isCalling />);
  await rerender(<Card />);
  expect(screen.getByText('Claim')).toBeVisible();
  expect(isEnabled()).toBe(true);
});

test('an action that calls no server can be repeated', async () => {
  await render(<Card firstAction={{ action: 'APP_NAV' }} />);
  await fireEvent.press(screen.getByText('Claim'));
  await callBack();
  await fireEvent.press(screen.getByText('Claim'));
  expect(onInfoCardCtaClick).toHaveBeenCalledTimes(2);
});
