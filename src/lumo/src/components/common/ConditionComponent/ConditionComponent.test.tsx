import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import ConditionComponent from '.';

const draw = (value: unknown) =>
  render(
    <ConditionComponent value={value} style={{ flexDirection: 'row' }}>
      <Text>Offer</Text>
    </ConditionComponent>,
  );

test.each([true, 'text', 1, [0], {}])('%j shows the children', async (value) => {
  await draw(value);
  expect(screen.getByText('Offer').parent).toHaveStyle({ flexDirection: 'row' });
});

test.each([undefined, null, false, '', 0, []])('%j shows nothing, and no empty box', async (value) => {
  await draw(value);
  expect(screen.toJSON()).toBeNull();
});
