import { fireEvent, render, screen } from '@testing-library/react-native';

import { doctorItem } from '../../shell/data/expertShapes';
import type { SOCta } from '../../shell/soCta';
import { ExpertCard } from './ExpertCard';

async function show(fields: object) {
  const pressed = jest.fn();
  await render(
    <ExpertCard
      doctor={doctorItem({ id: 1, displayName: 'Dr. Rao', ...fields })!}
      onDoctorPress={() => pressed('card')}
      onDoctorActionPress={(cta: SOCta) => () => pressed(cta.label)}
    />,
  );
  return pressed;
}

test('a sparse record shows its name as the title, no pill, and a value in the place of a label', async () => {
  const stats = [{ icon: 'constructor', label: '', value: 4.9 }];
  await show({ title: null, status: 'ON_LEAVE', tariff: '<b>₹99</b>', stats });
  expect(screen.getByTestId('expertCard')).toHaveTextContent('Dr. RaoDr. Rao₹994.9');
});

test('a button runs its own action; a custom one takes only the style fields of its record', async () => {
  const custom = { label: 'Notify', variant: 'custom', color: 'white', backgroundColor: 'green', borderWidth: 2 };
  const pressed = await show({
    footerCta: [
      { ...custom, action: 'APP_NAV', opacity: 'half' },
      { label: 'Busy', variant: 'disabled' },
      { label: 'Odd', variant: 'tertiary' },
    ],
  });
  const button = screen.getByRole('button', { name: 'Notify' });
  await fireEvent.press(button);
  expect(pressed.mock.calls).toEqual([['Notify']]);
  expect(button).toHaveStyle({ backgroundColor: 'green', borderWidth: 2 });
  expect(JSON.stringify(button.props.style)).not.toMatch(/APP_NAV|half/);
  expect(screen.getByText('Notify')).toHaveStyle({ color: 'white' });
  expect(screen.getByRole('button', { name: 'Busy' })).toBeDisabled();
  expect(screen.queryByText('Odd')).toBeNull();
});
