import { fireEvent, render, screen } from '@testing-library/react-native';

import { PrescriptionRequired } from '.';

test('help is offered only with an explanation, and leads to the chat', async () => {
  const actions = { onContactSupportClick: jest.fn() };
  const close = jest.fn();
  await render(<PrescriptionRequired visible actions={actions} />);
  expect(screen.queryByText('Contact Us')).toBeNull();

  await screen.rerender(
    <PrescriptionRequired visible details="Why" actions={actions} handleBottomSheetToggle={close} />,
  );
  await fireEvent.press(screen.getByText('Contact Us'));
  expect(actions.onContactSupportClick).toHaveBeenCalledWith('WHATSAPP');
  await fireEvent.press(screen.getByLabelText('Close'));
  expect(close).toHaveBeenCalledTimes(1);
});
