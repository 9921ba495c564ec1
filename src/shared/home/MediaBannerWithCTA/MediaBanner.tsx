import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { VideoWrapper } from '@/lumo/src/components/common/VideoPlayer';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { addressOf, recordOf, textOf } from '@/lumo/src/utils/serverData';
import { AnimationPlayer, type IAnimationHandle } from '@/platform/animation';

import { LazyLoadingImage } from './LazyLoadingImage';
import { generateButtonStyles } from './MediaBannerWithCTA.styles';
import type { IBannerAction, IBannerAnalytics } from './useMediaBannerWithCTAScreen';

export interface IBanner {
  id?: string;
  /** Addresses. Of the media the first that is there shows. */
  uri?: string;
  videoUri?: string;
  lottieUri?: string;
  /** Picture that is shown until the video has one. */
  thumbnail?: string;
  cta?:
    | (IBannerAction & { ctaLabel?: string; analytics?: Pick<IBannerAnalytics, 'eventName' | 'eventData'> | null })
    | null;
  textColor?: string;
  buttonBgColor?: string;
  btnBorderColor?: string;
}

interface IMediaBannerProps extends IBanner {
  isActive: boolean;
  isLazy: boolean;
  styles: { frame: StyleProp<ViewStyle>; medium: StyleProp<ViewStyle> };
  handleOnClick: (click: IBannerClick) => void;
}

type Medium = { kind: 'image' | 'video' | 'animation'; uri: string };

export function mediumOf({ uri, videoUri, lottieUri }: IBanner): Medium | undefined {
  const media: Medium[] = [
    { kind: 'image', uri: addressOf(uri) },
    { kind: 'video', uri: addressOf(videoUri) },
    { kind: 'animation', uri: addressOf(lottieUri) },
  ];
  return media.find((medium) => medium.uri);
}

export type IBannerClick = IBannerAction & { analytics: IBannerAnalytics };

/** What a press asks for, and what is to be told of it. */
export function clickOf({ id, cta }: IBanner): IBannerClick {
  const action = textOf(cta?.action);
  const actionData = recordOf(cta?.actionData) ?? {};
  const analytics = recordOf(cta?.analytics);
  const press = { text: textOf(cta?.ctaLabel), id: textOf(id), action };
  return {
    action,
    actionData,
    analytics: { ...analytics, eventData: { ...recordOf(analytics?.eventData), ...press, ...actionData } },
  };
}

export function MediaBanner({ isActive, isLazy, styles, handleOnClick, ...banner }: IMediaBannerProps) {
  const buttonStyles = useThemedStyleSheet(generateButtonStyles, {
    textColor: textOf(banner.textColor),
    buttonBgColor: textOf(banner.buttonBgColor),
    btnBorderColor: textOf(banner.btnBorderColor),
  });
  const label = textOf(banner.cta?.ctaLabel);
  const medium = mediumOf(banner);
  if (!medium) return null;
  return (
    <CustomPressable style={styles.frame} onPress={() => handleOnClick(clickOf(banner))}>
      {/* A player would keep the touches to itself. */}
      <View style={[StyleSheet.absoluteFill, styles.medium, { pointerEvents: 'none' }]}>
        {medium.kind === 'image' && <Picture uri={medium.uri} isLazy={isLazy} />}
        {medium.kind === 'video' && (
          <VideoWrapper uri={medium.uri} thumbnailUrl={banner.thumbnail} state={{ ...VIDEO, isPaused: !isActive }} />
        )}
        {medium.kind === 'animation' && <Animation uri={medium.uri} isActive={isActive} />}
      </View>
      {!!label && (
        <View style={buttonStyles.button}>
          <Typography variant="cta-label-sm" style={buttonStyles.label}>
            {label}
          </Typography>
        </View>
      )}
    </CustomPressable>
  );
}

const VIDEO = { isMuted: true, config: { loop: true, resizeMode: 'cover' } } as const;

function Picture({ uri, isLazy }: { uri: string; isLazy: boolean }) {
  const Image = isLazy ? LazyLoadingImage : OptimizedImage;
  return <Image source={{ uri }} viewWidth="HALF" resizeMode="cover" style={StyleSheet.absoluteFill} />;
}

function Animation({ uri, isActive }: { uri: string; isActive: boolean }) {
  const player = useRef<IAnimationHandle>(null);
  useEffect(() => {
    if (isActive) player.current?.play();
    else player.current?.pause();
  }, [isActive]);
  return (
    <AnimationPlayer
      ref={player}
      source={{ uri }}
      autoPlay={isActive}
      loop
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}
