import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AccordianV2, type IAccordianProps } from '.';

const HOST = 'https://images.example.com';
const images = { arrowUp: `${HOST}/up.png`, arrowDown: `${HOST}/down.png` };

async function draw(props: IAccordianProps) {
  await render(
    <AccordianV2 {...props}>
      <Text>Twice a week</Text>
    </AccordianV2>,
  );
  const header = screen.getByRole('button');
  return { header, press: () => userEvent.press(header) };
}

test('the header opens the box and closes it again, and its arrow follows', async () => {
  const { header, press } = await draw({ title: { text: 'How to <b>use</b>' }, images });
  expect(header).toHaveTextContent('How to use');
  const arrow = () => JSON.stringify(screen.toJSON());
  expect(screen.queryByText('Twice a week')).toBeNull();
  expect(arrow()).toContain('down.png');

  await press();
  expect(screen.getByText('Twice a week')).toBeOnTheScreen();
  expect(header).toBeExpanded();
  expect(arrow()).toContain('up.png');

  await press();
  expect(screen.queryByText('Twice a week')).toBeNull();
});

test('on report pages it is named by `name` and has the app’s own arrow', async () => {
  const { header } = await draw({ hasReportPage: true, name: 'Scalp', title: { text: 'Unused' }, images });
  expect(header).toHaveTextContent('Scalp');
  expect(JSON.stringify(screen.toJSON())).not.toContain(HOST);
});
