import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import SliderMapper, { type ISliderMapperProps } from '.';
import type { IWidgetView } from '../../types';
import { installWidgets } from '../../widgetTable';
import CarouselMapperWithBullets from '../CarouselMapperWithBullets';

interface ITipProps {
  text: string;
  actions: { onReadMore: (text: string) => void };
  dynamicState?: { product?: string };
}

const Tip = ({ text, actions, dynamicState }: ITipProps) => (
  <Text onPress={() => actions.onReadMore(text)}>{`${text} ${dynamicState?.product ?? ''}`}</Text>
);
installWidgets({ TIP: () => Tip satisfies IWidgetView });

const onReadMore = jest.fn();
const page = { actions: { onReadMore }, dynamicState: { product: 'oil' } };

test('slides know of the page what their slider is given; empty ones are left out', async () => {
  await render(<SliderMapper Slide="TIP" data={[null, {}, { text: 'Massage' }]} {...page} />);
  await fireEvent.press(screen.getByText('Massage oil'));
  expect(onReadMore).toHaveBeenCalledWith('Massage');
  expect(screen.getAllByText(/./)).toHaveLength(1);

  await render(<CarouselMapperWithBullets Slide="TIP" data={[{}, { text: 'Wash' }]} {...page} />);
  await fireEvent.press(screen.getByText('Wash '));
  expect(onReadMore).toHaveBeenLastCalledWith('Wash');
});

test.each<[string, ISliderMapperProps]>([
  ['an unknown type', { Slide: 'NOBODY', data: [{ text: 'Massage' }] }],
  ['no list', { Slide: 'TIP', data: 'Massage' as never }],
  ['empty slides', { Slide: 'TESTIMONIAL', data: [{}] }],
])('%s leaves no gap', async (_, props) => {
  await render(<SliderMapper {...props} />);
  expect(screen.toJSON()).toBeNull();
});
