/*
 * Watches whether its children are on screen by measuring them at intervals. `seenFor` remembers
 * the answer they were last seen for, which both stops the timer and triggers the report; a new
 * `askedAt` starts the looking again.
 */
import { type ComponentRef, type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Dimensions, type LayoutRectangle, View } from 'react-native';

import { AskedAt } from '@/core/answers';
import { useIsInSight } from '@/lumo/src/hooks';

const PAUSE = 250;

/**
 * The visible part of a span: start -150 and length 200 leave 50. A span fully outside gives 0,
 * not a negative number.
 */
const overlap = (start: number, length: number, room: number) =>
  Math.max(0, Math.min(start + length, room) - Math.max(start, 0));

export function isHalfInWindow({ x, y, width, height }: LayoutRectangle, window: { width: number; height: number }) {
  const shown = overlap(x, width, window.width) * overlap(y, height, window.height);
  // The first test keeps out views without area, for which 0 >= 0 would hold.
  return shown > 0 && shown >= (width * height) / 2;
}

/**
 * Tells once for each answer of its page that half of its children has come into the window. Pages don't say when they
 * scroll, so it keeps looking.
 */
export function VisibilitySensorWrapper({ onVisible, children }: { onVisible: () => void; children: ReactNode }) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const [isLaidOut, setIsLaidOut] = useState(false);
  const askedAt = use(AskedAt);
  const [seenFor, setSeenFor] = useState<number>();
  const isInSight = useIsInSight();
  // Looking needs all three: in sight, laid out and not yet seen for this answer.
  const isLooking = isInSight && isLaidOut && seenFor !== askedAt;

  useEffect(() => {
    if (!isLooking) return undefined;
    const timer = setInterval(() => {
      view.current?.measureInWindow((x, y, width, height) => {
        if (isHalfInWindow({ x, y, width, height }, Dimensions.get('window'))) setSeenFor(askedAt);
      });
    }, PAUSE);
    return () => clearInterval(timer);
  }, [isLooking, askedAt]);

  const tell = useEffectEvent(onVisible);
  // Depends on `seenFor` alone, so a new `onVisible` doesn't report again.
  useEffect(() => {
    if (seenFor !== undefined) tell();
  }, [seenFor]);

  return (
    <View ref={view} collapsable={false} testID="visibilitySensor" onLayout={() => setIsLaidOut(true)}>
      {children}
    </View>
  );
}
