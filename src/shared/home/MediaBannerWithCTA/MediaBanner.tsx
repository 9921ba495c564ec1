import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useIsUnderWay } from '@/actions';
import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { VideoWrapper } from '@/lumo/src/components/common/VideoPlayer';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { AnimationPlayer, type IAnimationHandle } from '@/platform/animation';

import { LazyLoadingImage } from './LazyLoadingImage';
import { generateButtonStyles } from './MediaBannerWithCTA.styles';
import type { banner as bannerShape } from './shape';
import type { IBannerAction, IBannerAnalytics } from './useMediaBannerWithCTAScreen';

export type IBanner = Shaped<typeof bannerShape>;

interface IMediaBannerProps extends IBanner {
  isActive: boolean;
  isLazy: boolean;
  styles: { frame: StyleProp<ViewStyle>; medium: StyleProp<ViewStyle> };
  handleOnClick: (click: IBannerClick) => void;
}

type Medium = { kind: 'image' | 'video' | 'animation'; uri: string };

export function mediumOf({ uri, videoUri, lottieUri }: IBanner): Medium | undefined {
  if (uri) return { kind: 'image', uri };
  if (videoUri) return { kind: 'video', uri: videoUri };
  return lottieUri ? { kind: 'animation', uri: lottieUri } : undefined;
}

export type IBannerClick = IBannerAction & { analytics: IBannerAnalytics };

/** What a press asks for, and what is to be told of it. */
function clickOf({ id = '', cta = {} }: IBanner): IBannerClick {
  const { action = '', actionData = {}, ctaLabel = '', analytics } = cta;
  const press = { text: ctaLabel, id, action };
  return {
    action,
    actionData,
    analytics: { ...analytics, eventData: { ...analytics?.eventData, ...press, ...actionData } },
  };
}

export function MediaBanner({ isActive, isLazy, styles, handleOnClick, ...banner }: IMediaBannerProps) {
  const buttonStyles = useThemedStyleSheet(generateButtonStyles, {
    textColor: banner.textColor,
    buttonBgColor: banner.buttonBgColor,
    btnBorderColor: banner.btnBorderColor,
  });
  const label = banner.cta?.ctaLabel;
  const medium = mediumOf(banner);
  const isBusy = useIsUnderWay(banner.cta);
  if (!medium) return null;
  return (
    <CustomPressable
      accessibilityLabel={label || 'Open banner'}
      aria-busy={isBusy}
      style={styles.frame}
      onPress={() => handleOnClick(clickOf(banner))}
    >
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
