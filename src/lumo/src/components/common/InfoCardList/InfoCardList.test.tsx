import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { InfoCardList } from '.';

test('cards are evenly spaced, whatever they say themselves', async () => {
  const own = { container: { marginTop: 9, backgroundColor: '#000000' } };
  await render(<InfoCardList data={['a', 'b', 'c'].map((id) => ({ id, title: { text: id }, stylesConfig: own }))} />);
  const cards = screen.root?.children.map((card) => typeof card === 'object' && StyleSheet.flatten(card.props.style));
  expect(cards).toMatchObject([{}, { marginTop: 24 }, { marginTop: 24 }]);
  expect(cards?.[0]).not.toHaveProperty('marginTop');
  expect(cards?.[0]).toMatchObject({ backgroundColor: 'transparent' });
});

test('no cards, no box', async () => {
  await render(<InfoCardList data={[]} stylesConfig={{ container: { marginTop: 4 } }} />);
  expect(screen.toJSON()).toBeNull();
});
