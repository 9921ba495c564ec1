import { render, screen } from '@testing-library/react-native';

import { DeliveryToast } from '.';

test.each([
  [{}, 'Check'],
  [{ message: 'By Monday' }, 'By MondayCheck'],
  [{ message: 'By Monday', isCurrentPincodeChecked: true }, 'By Monday'],
  [{ isCurrentPincodeChecked: true }, 'Check'],
  [{ message: 'By Monday', isOOS: true }, 'Sold out'],
])('with %j it reads "%s"', async (props, text) => {
  await render(<DeliveryToast subtext="Check" oosDeliveryToastText="Sold out" {...props} />);
  expect(screen.root).toHaveTextContent(text);
});
