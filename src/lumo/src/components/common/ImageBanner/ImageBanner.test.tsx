import { render, screen } from '@testing-library/react-native';

import ImageBanner from '.';

const entry = {
  image: 'https://a.example/1',
  subtext: 'One',
  iconUrl: 'https://a.example/2',
  lineOne: 'Two',
  lineTwo: 'Three',
};

test.each([
  [false, ['One']],
  [true, ['Two', 'Three']],
])('with prescribed products %p: %j', async (rxCart, lines) => {
  await render(<ImageBanner bannerData={[entry]} rxCart={rxCart} />);
  expect(screen.getAllByTestId('Typography').map((line) => line.props.children)).toEqual(lines);
});
