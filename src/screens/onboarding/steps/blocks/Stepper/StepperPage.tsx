/*
 * Draws one page of the stepper: its widgets, an optional footer button and an optional finishing
 * animation. What the widgets report goes to `useStepper`, which decides whether the button is
 * disabled and when the animation plays, and is given `onDone` to leave the page. The animation
 * lies over the whole page and is only made visible while it plays.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

import { isDeadEndPage } from '../../deadEnds';
import { WayOn } from '../../WayOn';
import { CompositionWidgetWithActions, StepViewsContext } from '../Composition';
import type { IStepperPage } from './shape';
import { useStepper } from './useStepper';

interface IStepperPageProps {
  page: IStepperPage;
  hasSkip: boolean;
  onDone: () => void;
}

export function StepperPage({ page, hasSkip, onDone }: IStepperPageProps) {
  // The footer's `config` is spread before `disabled` and `onPress`, so it can't replace them. Its
  // own `disabled` still counts: either flag is enough to block the button.
  const { data, footerCta, onFinishAnimationData: animation } = page;
  const {
    isCtaDisabled,
    handleWidgetAction,
    handleFooterCtaClick,
    playAnimation,
    animationPlayerRef,
    onAnimationComplete,
    onAnimationFailure,
    onAnimationLoaded,
  } = useStepper(page, onDone);
  const styles = useThemedStyleSheet(generateStyles, playAnimation);
  // Without a way on, the customer would be stuck on a page judged a dead end. Where the flow
  // already offers its skip, none is added.
  const needsWayOn = isDeadEndPage(page, use(StepViewsContext)) && !hasSkip;
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        <CompositionWidgetWithActions
          data={data}
          contentStyle={styles.column}
          handleWidgetAction={handleWidgetAction}
        />
      </View>
      {footerCta && (
        <View style={styles.column}>
          <Button
            fullWidth
            {...footerCta.config}
            disabled={isCtaDisabled || footerCta.config.disabled}
            onPress={handleFooterCtaClick}
          />
        </View>
      )}
      {needsWayOn && <WayOn onPress={onDone} />}
      {/* There from the start, unseen, so that its file has come when the button is pressed. */}
      {animation && (
        <View testID="finishing-animation" aria-hidden style={styles.animationLayer}>
          <AnimationPlayer
            ref={animationPlayerRef}
            source={{ uri: animation.jsonLink }}
            autoPlay={false}
            loop={false}
            style={{ width: '100%', maxHeight: '100%', aspectRatio: animation.aspectRatio }}
            onAnimationLoaded={onAnimationLoaded}
            onAnimationFinish={onAnimationComplete}
            onAnimationFailure={onAnimationFailure}
          />
        </View>
      )}
    </View>
  );
}

/**
 * While hidden, the layer has opacity 0 and lets touches through to the page beneath. While
 * playing, it takes them itself, so the button under it can't be pressed again. It's the last
 * child, which puts it above the rest.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, isPlaying: boolean) =>
  StyleSheet.create({
    fill: { flexGrow: 1, flexShrink: 1 },
    column: { width: '100%', maxWidth: SIZE[60], alignSelf: 'center', padding: SIZE[2] },
    animationLayer: {
      position: 'absolute',
      inset: 0,
      justifyContent: 'center',
      opacity: isPlaying ? 1 : 0,
      pointerEvents: isPlaying ? 'auto' : 'none',
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
  });
