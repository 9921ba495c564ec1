// A browser does all this by CSS. Reanimated would do the same, for a fifth of the start script.
import { mapValues } from 'es-toolkit';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import type { IKeyframe, IMotionViewProps, Motion } from './types';

const PREFERS_STILLNESS = matchMedia('(prefers-reduced-motion: reduce)').matches;

export const useReducedMotion = (): boolean => PREFERS_STILLNESS;

const inUnit = (value: number | string, unit: string) => (typeof value === 'number' ? value + unit : value);

function keyframeOf({ transform, ...rest }: IKeyframe) {
  const steps = transform?.flatMap((step) => Object.entries<number | string>(step));
  return { ...rest, transform: steps?.map(([name, value]) => `${name}(${inUnit(value, 'px')})`).join(' ') };
}

/** Keyframes can't be written inline: they need a rule of the style sheet, which equal motions share. */
function styleOf({ animationName, ...timing }: Motion): ViewStyle {
  const css = {
    ...mapValues(timing, (value) => value && inUnit(value, 'ms')),
    ...(animationName && { animationKeyframes: [mapValues(animationName, keyframeOf)] }),
  };
  return StyleSheet.create({ css: css as ViewStyle }).css;
}

export const MotionView = ({ motion, style, ...props }: IMotionViewProps) => (
  <View {...props} style={[style, motion && styleOf(motion)]} />
);

const ABOVE = { opacity: 0, transform: 'translateY(-25px)' };
const DROP_TIME = 300;

function dropInAndOut(view: unknown) {
  if (!(view instanceof HTMLElement) || PREFERS_STILLNESS) return undefined;
  view.animate([ABOVE, {}], DROP_TIME);
  // The view itself goes at once, so a copy fades out.
  return () => {
    const copy = view.cloneNode(true) as HTMLElement;
    copy.inert = true;
    copy.style.position = 'absolute';
    view.after(copy);
    copy.animate([{}, ABOVE], DROP_TIME).onfinish = () => copy.remove();
  };
}

export function DropInView(props: ViewProps) {
  const view = useRef(null);
  // A layout effect ends while its view is still in the document.
  useLayoutEffect(() => dropInAndOut(view.current), []);
  return <View ref={view} {...props} />;
}
