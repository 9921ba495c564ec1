import { render, screen } from '@testing-library/react-native';

import ImageContainerV2, { type IImageContainerV2Props } from '.';

const ICON = 'https://images.example.com/icon.png';

test.each<[IImageContainerV2Props['stylesConfig'], object]>([
  [
    { width: 6, height: 2, marginEnd: 2 },
    { width: 48, height: 16, marginEnd: 16, marginStart: 0 },
  ],
  [{ marginEnd: 1 }, { width: 24, height: 24, marginEnd: 8 }],
  [
    { width: 'huge', height: 4 },
    { width: 24, height: 32 },
  ],
  [
    { width: 6, image: { width: 41, borderRadius: 8 } },
    { width: 41, borderRadius: 8 },
  ],
])('%j', async (stylesConfig, style) => {
  await render(<ImageContainerV2 image={ICON} stylesConfig={stylesConfig} />);
  expect(screen.root?.props.style).toMatchObject(style);
});

test('no picture leaves no gap', async () => {
  await render(<ImageContainerV2 image="" stylesConfig={{ marginEnd: 2 }} />);
  expect(screen.toJSON()).toBeNull();
});
