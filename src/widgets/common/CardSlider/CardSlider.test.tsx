import { fireEvent, render, screen } from '@testing-library/react-native';

import { useAppActions } from '@/actions';

import CardSlider from '.';
import { iconHeightOf } from './iconHeightOf';

jest.mock('@/actions');
const handleAppActions = jest.fn();
jest.mocked(useAppActions).mockReturnValue({ handleAppActions } as never);

test.each([
  [3, { noOfSlides: 3 }, 96],
  [3, { noOfSlides: 3, iconAspectRatio: 2 }, 48],
  [1, {}, 352],
  [12, { noOfSlides: 3 }, 24],
  [40, { noOfSlides: 3 }, 44],
])('of %i icons in a row %j each is %i high', (count, row, height) => {
  expect(iconHeightOf(360, count, row)).toBe(height);
});

const icon = 'https://images.example.com/a.png';
const actions = [{ action: 'APP_NAV', actionData: { path: 'Cart' } }];

test('an icon runs its own actions', async () => {
  await render(<CardSlider widgetData={{ items: [{ icon }, { icon, actions }] }} />);
  await fireEvent.press(screen.getAllByRole('button')[1]!);
  expect(handleAppActions).toHaveBeenCalledWith(actions);
});

test('without items there is no header either', async () => {
  await render(<CardSlider header={{ title: 'Help' }} widgetData={{ items: [null] }} />);
  expect(screen.toJSON()).toBeNull();
});
