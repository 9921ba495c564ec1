import { fireEvent, render, screen } from '@testing-library/react-native';

import { CartTalkToDoctorNudge } from '.';

const talkToDoctorCallout = { unselected: { title: 'Unsure?', showSelection: true }, selected: { title: 'We call' } };

test.each([
  [false, 'Unsure?', 'setNudgeSelection'],
  [true, 'We call', 'removeNudgeSelection'],
] as const)('selected: %s reads "%s", and the box turns the choice round', async (isNudgeSelected, title, action) => {
  const actions = { [action]: jest.fn() };
  await render(<CartTalkToDoctorNudge state={{ talkToDoctorCallout, isNudgeSelected }} actions={actions} />);
  expect(screen.getByText(title)).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('checkbox', { checked: isNudgeSelected }));
  // With no argument: the selection takes one as its reason.
  expect(actions[action]?.mock.calls).toEqual([[]]);
});

test.each([
  [{ isSelectingNudge: true }, true],
  [{ talkToDoctorCallout: { unselected: { title: 'Unsure?' } } }, true],
  [{ isLoading: true }, false],
  [{ talkToDoctorCallout: { ...talkToDoctorCallout, unselected: {} }, isNudgeSelected: true }, false],
])('with %j there is nothing to press', async (state, hasTitle) => {
  await render(<CartTalkToDoctorNudge state={{ talkToDoctorCallout, ...state }} />);
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(!!screen.queryByText(/Unsure|We call/)).toBe(hasTitle);
});
