/*
 * Draws the bullets and compares each one, written as size and colour, with the expected list.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import CarouselBullets, { type ICarouselBulletsProps } from '.';

async function bulletsOf(props: ICarouselBulletsProps) {
  await render(<CarouselBullets {...props} />);
  return screen.root!.children.map((bullet) => {
    // Children may be text by type; a stray one would show up in the comparison and fail it.
    if (typeof bullet === 'string') return bullet;
    const { width, height, backgroundColor } = StyleSheet.flatten(bullet.props.style);
    return `${width}x${height} ${backgroundColor}`;
  });
}

/**
 * The default step of 0.75 measures 6 here, just as 0.5 gives 4 and 2 gives 16 below.
 */
const OTHER = '6x6 rgba(74, 144, 218, 0.1)';

// In the last case index 2 lies past two slides, so no bullet is marked.
test.each<[string, ICarouselBulletsProps, string[]]>([
  ['no config', { length: 3, activeSlide: 1 }, [OTHER, '6x6 rgba(74, 144, 218, 1)', OTHER]],
  [
    'a wide active bullet',
    { length: 2, activeSlide: 1, config: { activeColor: 'red', activeWidth: 2, inActiveWidth: 0.5, height: 0.5 } },
    ['4x4 rgba(74, 144, 218, 0.1)', '16x4 red'],
  ],
  ['no slide in view', { length: 2, activeSlide: 2 }, [OTHER, OTHER]],
])('%s', async (_, props, bullets) => {
  expect(await bulletsOf(props)).toEqual(bullets);
});
