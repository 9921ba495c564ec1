import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { fits, PROPS, STYLES } from './viewKinds';

const KNOWN_STYLES: object = jest.requireActual<{ default: object }>(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
).default;

/** A key that no style has shows that a record was handed on unread. */
const misfitsOfStyle = (style: unknown) =>
  Object.entries(StyleSheet.flatten(style as object) ?? {}).filter(
    ([key, value]) => !(key in KNOWN_STYLES) || !fits(STYLES, key, value),
  );

/** What the views on the screen hand to native ones and a phone would refuse. Jest and browsers take anything. */
export function misfitsOfHostViews(): string[] {
  return screen.container
    .queryAll(() => true)
    .flatMap(({ type, props }) =>
      [
        ...Object.entries(props).filter(([key, value]) => !fits(PROPS, key, value)),
        ...[props.style, props.contentContainerStyle]
          .flatMap(misfitsOfStyle)
          .map(([key, value]) => [`style.${key}`, value]),
      ].map(([key, value]) => `${type} has ${key}: ${typeof value === 'number' ? value : JSON.stringify(value)}`),
    );
}
