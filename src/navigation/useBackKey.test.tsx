import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { standInBackButton } from '@testing/backButton';
import { noop } from 'es-toolkit';

import { useBackKey, useBackKeyOffer } from './useBackKey';

const heard: string[] = [];

function Keeps({ name, isWanted }: { name: string; isWanted?: boolean }) {
  useBackKey(() => heard.push(name), isWanted);
  return null;
}

function Declines() {
  useBackKeyOffer(() => {
    heard.push('declined');
    return false;
  });
  return null;
}

/**
 * Focus stays fixed for a screen's whole life here, so `addListener` has nothing to report and
 * just returns an unsubscriber.
 */
const screenThat = (isFocused: boolean) => ({ isFocused: () => isFocused, addListener: () => noop }) as never;
const [inFront, covered] = [screenThat(true), screenThat(false)];

beforeEach(() => {
  // Emptied in place, since the components push to this very array.
  heard.length = 0;
});

// The latest listener is asked first: "declined" returns false, which passes the key on to "in
// front". The covered screen never listens, and the press after unmounting adds nothing.
test('the key passes whoever declines it and a covered screen, and nobody hears it once they are gone', async () => {
  const pressBack = standInBackButton();
  const { unmount } = await render(
    <NavigationContext value={inFront}>
      <Keeps name="in front" />
      <Declines />
      <NavigationContext value={covered}>
        <Keeps name="covered" />
      </NavigationContext>
    </NavigationContext>,
  );
  await pressBack();
  await unmount();
  await pressBack();
  expect(heard).toEqual(['declined', 'in front']);
});

test('an overlay keeps the key from a screen that opens beneath it, until it lets go', async () => {
  const pressBack = standInBackButton();
  const app = (hasScreen: boolean, isCovering: boolean) => (
    <>
      <NavigationContext value={inFront}>{hasScreen && <Keeps name="screen" />}</NavigationContext>
      <Keeps name="overlay" isWanted={isCovering} />
    </>
  );
  // The overlay mounts first, so the screen's later listener is asked before it. That one refuses
  // while an overlay holds the key. Once `isCovering` is false the screen takes it.
  const { rerender } = await render(app(false, true));
  await rerender(app(true, true));
  await pressBack();
  await rerender(app(true, false));
  await pressBack();
  expect(heard).toEqual(['overlay', 'screen']);
});
