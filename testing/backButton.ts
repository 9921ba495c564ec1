import { act } from '@testing-library/react-native';
import { pull } from 'es-toolkit';
import { BackHandler } from 'react-native';

/** Stands in for Android's back button: a press goes to the latest listener first, until one takes it. */
export function standInBackButton() {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: () => void pull(listeners, [listener]) };
  });
  return () => act(() => void listeners.toReversed().some((listener) => listener({} as never)));
}
