/*
 * Checks the text field alone and inside a form: which note a screen reader is told, which colour
 * the frame takes, and how typed text reaches validation and saving. The input is found by its
 * label, which the component also sets as the accessibility label.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Controller, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import ThemedTextInput, { type IThemedTextInputProps } from '.';
import { EMAIL_REGEX } from '../../../utils/validation';

/**
 * Looks the input up anew at each call, as its style changes with focus and error.
 */
const borderColor = () => StyleSheet.flatten(screen.getByLabelText('Email').props.style).borderColor;

test.each<[Partial<IThemedTextInputProps>, string | undefined]>([
  [{}, undefined],
  [{ hint: 'For the invoice' }, 'For the invoice'],
  [{ hint: 'For the invoice', error: 'No address' }, 'No address'],
])('with %j a screen reader tells %s', async (props, expected) => {
  await render(<ThemedTextInput label="Email" {...props} />);
  expect(screen.getByLabelText('Email').props.accessibilityHint).toBe(expected);
});

test('the frame shows the focus, and an error over it', async () => {
  const onBlur = jest.fn();
  await render(<ThemedTextInput label="Email" onBlur={onBlur} />);
  expect(borderColor()).toBe('#C4C4C4');
  await fireEvent(screen.getByLabelText('Email'), 'focus');
  expect(borderColor()).toBe('#22548A');
  // The field still has the focus here, so this shows that the colour of an error wins over that
  // of the focus.
  await screen.rerender(<ThemedTextInput label="Email" error="No address" onBlur={onBlur} />);
  expect(borderColor()).toBe('#DF555B');
  // The component handles `onBlur` itself to follow the focus, and has to pass the event on to its
  // caller.
  await fireEvent(screen.getByLabelText('Email'), 'blur');
  expect(onBlur).toHaveBeenCalledTimes(1);
});

/**
 * `onChange` is taken out of `field` because the input hands over its text through `onChangeText`;
 * the rest of `field` fits the input as it is. In the mode 'onChange' the pattern is checked while
 * typing, not first at submit.
 */
function Form({ save }: { save: (values: { email: string }) => void }) {
  const { control, handleSubmit } = useForm({ mode: 'onChange', defaultValues: { email: '' } });
  return (
    <Controller
      control={control}
      name="email"
      rules={{ pattern: { value: EMAIL_REGEX, message: 'No address' } }}
      render={({ field: { onChange, ...field }, fieldState: { error } }) => (
        <ThemedTextInput
          label="Email"
          {...field}
          error={error?.message}
          onChangeText={onChange}
          onSubmitEditing={() => void handleSubmit(save)()}
        />
      )}
    />
  );
}

test('a form checks and gets what is typed', async () => {
  const save = jest.fn();
  await render(<Form save={save} />);
  const input = screen.getByLabelText('Email');
  await fireEvent.changeText(input, 'asha@example');
  expect(screen.getByText('No address')).toBeTruthy();
  await fireEvent(input, 'submitEditing');
  // `handleSubmit` validates once more and calls `save` only when no rule fails.
  expect(save).not.toHaveBeenCalled();

  await fireEvent.changeText(input, 'asha@example.in');
  expect(screen.queryByText('No address')).toBeNull();
  await fireEvent(input, 'submitEditing');
  // `handleSubmit` calls `save` with the values and then the event, so only the first argument is
  // compared.
  expect(save.mock.calls[0][0]).toEqual({ email: 'asha@example.in' });
});
