import { fireEvent, render, screen } from '@testing-library/react-native';

import { AreYouSureBottomSheet } from '.';

test.each([
  ['Delete', 'acceptAction', () => screen.getByTestId('deleteAddressCta')],
  ['Keep', 'cancelAction', () => screen.getByText('Keep')],
  ['the cross', 'onClose', () => screen.getByLabelText('Close')],
  ['the backdrop', 'onClose', () => screen.getByTestId('backdrop')],
])('%s calls %s and nothing else', async (_, expected, control) => {
  const called: string[] = [];
  const note = (name: string) => () => void called.push(name);
  const actions = { acceptAction: note('acceptAction'), cancelAction: note('cancelAction'), onClose: note('onClose') };
  await render(<AreYouSureBottomSheet isVisible isCloseIconVisible cancelLabel="Keep" actions={actions} />);
  await fireEvent.press(control());
  expect(called).toEqual([expected]);
});
