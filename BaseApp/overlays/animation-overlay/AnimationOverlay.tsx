/*
 * Draws the animation held in the overlay store and calls its opener back once. A new object in
 * the store mounts a fresh player, which starts the sound and, given a duration, a timer. Without
 * a duration the end comes from the player, from a tap or from being replaced. Whatever ends it
 * goes through one completion function, which calls the opener first and empties the store 200 ms
 * later, provided that the same object is still there.
 */
import { once } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { address, amount, flag, orElse, record, viewStyle } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { AnimationPlayer } from '@/platform/animation';
import { useAnimationOverlayStore } from '@/stores/overlays';
import { handleSound, sound } from '@/utils/feedback';

/**
 * Reads what the opener sent into known fields. A missing aspectRatio gives a square as wide as
 * the window, and a missing loop means a single run.
 */
const animationOverlayData = record({
  jsonLink: address,
  aspectRatio: orElse(amount, 1),
  loop: orElse(flag, false),
  /** In milliseconds. With it the clock alone ends the overlay. */
  animationDuration: amount,
  closeAfterAnimation: flag,
  sound,
  overlayConfig: viewStyle,
});

/** The file has to load first. */
const LOADING_TIME = 1000;
/** Lets what follows the animation appear beneath it. */
const LINGER = 200;

/** Plays one animation above everything, and tells its opener when it is over. */
export function AnimationOverlay() {
  // Both are replaced together by the next opener, so an animation has to hold on to the callback
  // it started with.
  const { animationData, onCompleteCallback } = useAnimationOverlayStore();
  const [shown, setShown] = useState({ animationData, turn: 0 });
  // Setting state while rendering makes React start over before it draws the child. The raised
  // turn becomes the key, so a new object gets a new Animation with its own timer and completion,
  // even if its content equals that of the last one.
  if (shown.animationData !== animationData) setShown({ animationData, turn: shown.turn + 1 });
  return animationData && <Animation key={shown.turn} sent={animationData} onComplete={onCompleteCallback} />;
}

function Animation({ sent, onComplete }: { sent: object; onComplete: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { width } = useWindowDimensions();
  const data = animationOverlayData({ ...sent })!;
  const { jsonLink, aspectRatio, loop, animationDuration, closeAfterAnimation, overlayConfig } = data;
  // Compares identity and not content: false once another animation has replaced this one, and
  // also after the store was emptied.
  const isInStore = () => useAnimationOverlayStore.getState().animationData === sent;

  // The state initialiser runs once per mount, so timer, player, tap and cleanup share one
  // completion however often this renders. It keeps the first onComplete. The check inside the
  // timeout runs 200 ms later, because by then a successor may be in the store and must not be
  // removed.
  const [complete] = useState(() =>
    once(() => {
      onComplete();
      setTimeout(() => isInStore() && useAnimationOverlayStore.getState().resetAnimationData(), LINGER);
    }),
  );
  // With a duration of 2000 the player's end or failure is ignored. A duration of 0 counts as
  // none.
  const completeUnlessTimed = () => !animationDuration && complete();

  // A duration of 2000 completes after 3000 ms. With neither a duration nor a link there is
  // nothing to wait for, so it completes at once. The returned function is the cleanup of the
  // effect below.
  const begin = useEffectEvent(() => {
    if (data.sound) handleSound(data.sound);
    // Never cleared: its opener waits, also when another animation has taken the place.
    if (animationDuration) setTimeout(complete, animationDuration + LOADING_TIME);
    else if (!jsonLink) complete();
    return () => {
      // Pushed aside, it will never report its end.
      if (!isInStore()) completeUnlessTimed();
    };
  });
  // Runs once per mount, which the key turns into once per animation. The cleanup also runs after
  // a normal end, where the completion has already been used up and does nothing.
  useEffect(() => begin(), []);

  // True for an empty request, or for a loop even with closeAfterAnimation, since neither is ended
  // by playing through. The tap area then covers the whole layer.
  const neverEnds = !animationDuration && (loop || !closeAfterAnimation);
  return (
    <View testID="animation-overlay" style={[styles.layer, overlayConfig ?? styles.atTheBottom]}>
      {jsonLink && (
        <AnimationPlayer
          source={{ uri: jsonLink }}
          autoPlay
          loop={loop}
          style={{ width, height: width / aspectRatio, maxHeight: '100%' }}
          onAnimationFinish={() => closeAfterAnimation && completeUnlessTimed()}
          onAnimationFailure={completeUnlessTimed}
        />
      )}
      {neverEnds && (
        <CustomPressable style={styles.tapArea} onPress={complete}>
          <Typography variant="body-base-bold" style={styles.hint}>
            Tap to continue
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
}

/**
 * The later style in the array wins, so atTheBottom moves the content down and darkens the layer
 * from 0.5 to 0.8. An overlayConfig takes the place of atTheBottom, not of layer.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    layer: {
      position: 'absolute',
      inset: 0,
      zIndex: 99,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.5),
    },
    atTheBottom: { justifyContent: 'flex-end', backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.8) },
    tapArea: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'flex-end', padding: SIZE[6] },
    hint: { color: COLOR.NEUTRALS.WHITE },
  });
