import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';

import { EnterDetails } from '.';

jest.useFakeTimers();

test.each([
  ['gets the focus when the customer has touched nothing', undefined, 1],
  ['leaves the focus in a field that the customer went to first', 'lastName', 0],
])('the first name %s', async (_, chosen, times) => {
  const focus = jest.spyOn(TextInput.prototype, 'focus').mockClear();
  await render(
    <EnterDetails
      title="Enter Your Details"
      cta={{ label: 'Proceed' }}
      firstNameWithCharacterPattern=""
      lastNameWithCharacterPattern=""
      onSubmit={jest.fn()}
    />,
  );
  if (chosen) await fireEvent(screen.getByTestId(chosen), 'focus');
  await act(() => jest.advanceTimersByTimeAsync(110));

  expect(focus).toHaveBeenCalledTimes(times);
});
