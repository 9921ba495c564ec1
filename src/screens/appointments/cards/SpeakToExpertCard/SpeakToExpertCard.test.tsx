import { fireEvent, render, screen } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';

import { SpeakToExpertCard } from '.';

test('its button names the expert; an empty label leaves it out', async () => {
  const speakToExpertCta = jest.fn();
  await render(<SpeakToExpertCard doctorId="d1" actions={{ speakToExpertCta }} />);
  await fireEvent.press(screen.getByText('Consult Now'));
  expect(speakToExpertCta.mock.calls).toEqual([['CONSULT_NOW', 'd1']]);
  await render(<SpeakToExpertCard ctaButtonText="" />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('spoilt data breaks nothing', async () => {
  const image = 'https://images.example/a.png';
  const card = <SpeakToExpertCard image={image} tagImage={image} tag="Skin" title="Dr. Rao" ctaButtonText="Book" />;
  expect(await faultsWhenSpoilt(card)).toEqual([]);
});
