/*
 * Shows a reward as an animation or a picture, with texts and up to two buttons. Each
 * `RewardButton` runs its own press: an 'ENDPOINT' action is sent through `collect` and awaited,
 * and any other press closes the sheet at once. The page answers `collect` through `callBack`,
 * which marks the reward as collected and says whether the sheet stays open. Closing goes through
 * `actions.close` in every case.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { logError } from '@/core/errors/logError';
import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import { doesObjectExist, type ICtaOutcome } from '@/widgets/actions';
import type { CtaAction } from '@/widgets/ctaAction';

import { SheetFrame } from './frame';
import type { ITrackerModalProps, rewardButton } from './shape';
import { generateStyles } from './TrackerModal.styles';
import type { ITrackerModalActions } from './types';

interface IFromHost {
  isEndPointCalled?: boolean;
  actions: Partial<Pick<ITrackerModalActions, 'onRewardModalCtaClick'>> & { close: () => void };
}

/** Congratulates on a reward. Its buttons may collect it, or lead on. */
export function RewardModal({ isEndPointCalled, actions, ...sheet }: ITrackerModalProps & IFromHost) {
  const { image, rewardAnimation, title, htmlText, icon, cta, ctaSecondary, config } = sheet;
  const styles = useThemedStyleSheet(generateStyles);
  const pictureStyle = [styles.rewardPicture, config?.imageStyles];
  const host = { isEndPointCalled, actions };
  // An animation takes the place of the picture. The buttons are keyed by their label, so one that
  // gets a new label starts again at 'ready'. `host` is spread last, so nothing in the record can
  // displace its actions.
  return (
    <SheetFrame config={config} onDismiss={actions.close}>
      {rewardAnimation ? (
        <AnimationPlayer source={{ uri: rewardAnimation }} autoPlay loop speed={1} style={pictureStyle} />
      ) : (
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={pictureStyle} />
      )}
      {!!title && (
        <Typography accessibilityRole="header" variant="heading-sm-bold" style={[styles.centred, config?.titleStyles]}>
          {title}
        </Typography>
      )}
      {!!htmlText && (
        <Typography variant="subheading-regular" style={[styles.centred, config?.htmlTextStyles]}>
          <RenderHtml>{htmlText}</RenderHtml>
        </Typography>
      )}
      {(cta ?? ctaSecondary) && (
        <View style={styles.row}>
          {ctaSecondary && <RewardButton key={`secondary ${ctaSecondary.label}`} {...ctaSecondary} {...host} />}
          {cta && <RewardButton key={`primary ${cta.label}`} isPrimary {...cta} {...host} />}
        </View>
      )}
      {icon && (
        <CustomPressable
          accessibilityLabel="Close"
          hitSlop={12}
          style={[styles.rewardClose, config?.iconContainerStyles]}
          onPress={() => actions.close()}
        >
          <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" style={[styles.closeIcon, config?.iconStyles]} />
        </CustomPressable>
      )}
    </SheetFrame>
  );
}

type IRewardButtonProps = Shaped<typeof rewardButton> & IFromHost & { isPrimary?: boolean };

function RewardButton({ isPrimary, isEndPointCalled, actions, actionData: cta, ...look }: IRewardButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  // Drives the look: 'sent' and 'done' disable the button, and 'done' replaces its label.
  const [stage, setStage] = useState<'ready' | 'sent' | 'done'>('ready');
  // A second press can come before the button is drawn again.
  const isSpent = useRef(false);

  // Closing is the default: no outcome, or one without `closeRewardModal`, closes the sheet, and
  // `false` keeps it open.
  function closeUnlessKept({ closeRewardModal = true }: ICtaOutcome = {}): void {
    if (closeRewardModal) actions.close();
  }

  async function collect(onClickEventData: CtaAction): Promise<void> {
    // Set before anything is awaited, so that a second press in the meantime returns early in
    // `press`.
    isSpent.current = true;
    setStage('sent');
    let isCollected = false;
    // A promise that resolves without `callBack` having run means not collected, and the button
    // can be pressed again. `isCollected` is read as soon as the promise resolves, so `callBack`
    // has to run before that.
    await actions.onRewardModalCtaClick?.({
      onClickEventData,
      callBack(outcome) {
        isCollected = true;
        closeUnlessKept(outcome);
      },
    });
    isSpent.current = isCollected;
    setStage(isCollected ? 'done' : 'ready');
  }

  function press(): void {
    if (isSpent.current) return;
    // Leaves before the `close` below, since here `callBack` decides about closing.
    if (cta?.action === 'ENDPOINT') return void collect(cta).catch(logError);
    if (doesObjectExist(cta)) actions.onRewardModalCtaClick?.({ onClickEventData: cta, callBack: closeUnlessKept });
    actions.close();
  }

  // The primary button is filled and the other one is its reverse. Colours in the record replace
  // these one by one, so a `background` alone leaves the ink as it is.
  const [fill, ink] = isPrimary ? [PRIMARY[500], NEUTRALS.WHITE] : [NEUTRALS.WHITE, PRIMARY[500]];
  const { background = fill, color = ink, borderColor = PRIMARY[500] } = look;
  // Both buttons get the same `isEndPointCalled`. Asking for 'sent' as well keeps the spinner on
  // the one that was pressed.
  return (
    <CustomPressable
      disabled={stage !== 'ready'}
      style={[styles.rewardButton, { backgroundColor: background, borderColor }]}
      onPress={press}
    >
      {stage === 'sent' && isEndPointCalled ? (
        <ActivityIndicator accessibilityLabel="Please wait" color={color} />
      ) : (
        <>
          <OptimizedImage source={{ uri: look.icon }} viewWidth="FULL" style={styles.icon} />
          <Typography variant={isPrimary ? 'cta-label-lg' : 'cta-label-sm'} color={color} style={styles.rewardLabel}>
            <RenderHtml>{stage === 'done' ? 'Done' : look.label}</RenderHtml>
          </Typography>
        </>
      )}
    </CustomPressable>
  );
}
