/*
 * Plays one video over the whole screen, with buttons for sharing, sound and closing and, if
 * wanted, a call to action at the bottom. The outer component turns the video's address into a
 * key, and the inner one holds the single piece of state: whether playback is over for good.
 * Losing focus or pressing the call to action sets it, and both the player and its provider follow
 * it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { goBack, useGenericActions } from '@/actions';
import { useShare } from '@/actions/device';
import { SCREENS } from '@/core/navigation/screenNames';
import { text } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import VideoPlayer from '@/lumo/src/components/common/VideoPlayer';
import { VideoPlayerProvider } from '@/lumo/src/components/common/VideoPlayer/VideoPlayerProvider';
import { CloseIcon, ShareIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { IconButton, MuteUnMuteButton } from './buttons';
import { videoParameters } from './shape';

export function FullScreenVideo(props: IScreenProps) {
  // The screen may be asked for another video after it has stopped the first one for good.
  return <Video key={videoParameters(props.route.params)?.video} {...props} />;
}

function Video({ navigation, route }: IScreenProps) {
  // When the parameters give nothing usable, the empty object lets each field below fall back to
  // its default instead of throwing.
  const given = videoParameters(route.params) ?? {};
  const { video = '', source = '', showCta = true, buttonLabel, cta } = given;
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const { genericShare } = useShare();
  const { handleGenericAction } = useGenericActions();
  // Goes from false to true and never back within one mount; only a new key from the outer
  // component brings a fresh false.
  const [isOver, setIsOver] = useState(false);

  // Both dependencies are strings, so rerenders with equal values don't report the video again.
  useEffect(() => {
    analytics.trigger(EVENT_MAP.VIDEO_PLAYED, { Source: source, Link: video });
  }, [source, video]);
  // addListener returns its own unsubscribe function, which the effect hands back as its cleanup.
  // Blur also comes when another screen covers this one, not just on leaving.
  useEffect(() => navigation.addListener('blur', () => setIsOver(true)), [navigation]);

  // Stops the video itself rather than waiting for blur, since an action needn't lead to another
  // screen. Without a cta the press is still reported, with an empty Link, and still stops the
  // video.
  function onCtaPress() {
    analytics.trigger(EVENT_MAP.CTA_CLICKED, { Text: buttonLabel, Source: source, Link: text(cta?.params.url) ?? '' });
    setIsOver(true);
    if (cta) handleGenericAction(cta);
  }

  // isOver works in two places: it turns looping off in the provider and forces the end in the
  // player. Closing checks the focus first, so a second tap during the transition doesn't also
  // close the screen beneath.
  return (
    <VideoPlayerProvider
      config={{
        autoPlay: true,
        defaultMuted: false,
        showStaticProgressBar: true,
        loop: !isOver,
        customSoundIcon: true,
        bgColor: given.backgroundColor,
        from: SCREENS.FULLSCREEN_VIDEO,
      }}
      progressBarConfig={{ color: NEUTRALS.WHITE, unfilledColor: TEXT.DISABLED_TEXT }}
    >
      <View style={styles.page}>
        <VideoPlayer uri={video} forceEnd={isOver} />
        <View style={styles.icons}>
          <IconButton
            icon={given.shareIcon}
            label="Share"
            onPress={() => void genericShare({ title: 'Share Product', url: given.shareLink ?? '' })}
          >
            <ShareIcon size={24} color={NEUTRALS.WHITE} />
          </IconButton>
          <MuteUnMuteButton muteBtn={given.muteIcon} volumeBtn={given.volumeIcon} />
          <IconButton
            icon={given.closeIcon}
            label="Close"
            onPress={() => navigation.isFocused() && goBack(navigation, 1)}
          >
            <CloseIcon size={24} color={NEUTRALS.WHITE} />
          </IconButton>
        </View>
        {showCta && !!buttonLabel && (
          <CustomPressable
            style={[styles.button, { backgroundColor: given.btnBgColor ?? PRIMARY[500] }]}
            onPress={onCtaPress}
          >
            <Typography variant="cta-label-lg" color={given.btnLabelColor ?? NEUTRALS.WHITE}>
              {buttonLabel}
            </Typography>
          </CustomPressable>
        )}
      </View>
    </VideoPlayerProvider>
  );
}

/**
 * The icons and the button are positioned absolutely, so they lie over the player and take no
 * height from it.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.NEUTRALS.BLACK },
    icons: { position: 'absolute', top: SIZE[1], right: SIZE[2], flexDirection: 'row', gap: SIZE[2] },
    button: {
      position: 'absolute',
      left: SIZE[2],
      right: SIZE[2],
      bottom: SIZE[3],
      height: SIZE[6],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
    },
  });
