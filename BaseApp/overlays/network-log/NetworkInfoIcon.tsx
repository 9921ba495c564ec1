/*
 * Draws a round floating button that reports a press and moves itself on a long press. The place
 * is an index into PLACES, which run clockwise from the top left.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { DIMENSION } from '@/lumo/src/theme';

/**
 * 40 percent of the window's width, 160 of 400, used from the top as well as from the bottom. It
 * is worked out once, when the module loads.
 */
const DISTANCE = DIMENSION.window.width * 0.4;

/** A long press moves the button on when it is in the way. */
const PLACES: readonly ViewStyle[] = [
  { left: 0, top: DISTANCE },
  { right: 0, top: DISTANCE },
  { right: 0, bottom: DISTANCE },
  { left: 0, bottom: DISTANCE },
];

export function NetworkInfoIcon({ onNetworkLogClick = noop }: { onNetworkLogClick?: () => void }) {
  // Kept in the component alone, so a new mount starts at the top left again. From the last place,
  // (3 + 1) % 4 leads back to 0.
  const [place, setPlace] = useState(0);
  return (
    <CustomPressable
      accessibilityLabel="Network log"
      style={[styles.button, PLACES[place]]}
      onPress={() => onNetworkLogClick()}
      onLongPress={() => setPlace((place + 1) % PLACES.length)}
    >
      <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" strokeLinejoin="round">
        <Path d="M16 3L25 12L16 29L7 12Z" fill="#FFFFFF" />
        <Path d="M16 3L25 12L16 29L7 12ZM7 12H25M16 3L12.5 12L16 29L19.5 12Z" stroke="#0B6B4A" strokeWidth={1.4} />
      </Svg>
    </CustomPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '#3dffb5',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.35)',
  },
});
