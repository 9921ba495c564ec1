import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Wallet } from '.';

const box = () => screen.getByTestId('walletCheckbox');
const show = (isApplied: boolean, onWalletToggle: (isApply: boolean) => Promise<unknown> | void) => (
  <Wallet isApplied={isApplied} actions={{ onWalletToggle }} />
);

test('the tick stays as pressed until the owner says otherwise', async () => {
  const onWalletToggle = jest.fn<void, [boolean]>();
  const { rerender } = await render(show(false, onWalletToggle));
  await fireEvent.press(box());
  expect(box()).toBeChecked();
  await fireEvent.press(box());
  await fireEvent.press(box());
  expect(onWalletToggle.mock.calls).toEqual([[true], [false], [true]]);
  await rerender(show(true, onWalletToggle));
  await rerender(show(false, onWalletToggle));
  expect(box()).not.toBeChecked();
});

test('a change that its owner follows goes back when it has come to nothing', async () => {
  const { promise, resolve } = Promise.withResolvers<boolean>();
  await render(show(true, () => promise));
  await fireEvent.press(box());
  expect(box()).not.toBeChecked();
  expect(box()).toBeBusy();
  await act(async () => resolve(false));
  expect(box()).toBeChecked();
  expect(box()).not.toBeBusy();
});
