import { StyleSheet, View } from 'react-native';

import { useEventSwitch } from '@/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { generateStyles } from './ImageThumbnail.styles';
import type { IReel } from './shape';

export interface IReelActions {
  onReelsThumbnailClick?: (video: Readonly<Record<string, unknown>>) => void;
}

interface IImageThumbnailProps {
  state: IReel & { isHorizontal: boolean; source: string };
  actions?: IReelActions;
  isSingle: boolean;
}

export function ImageThumbnail({ state, actions, isSingle }: IImageThumbnailProps) {
  const { isHorizontal, source, videoConfig, description, cta, noOfViews } = state;
  const { shareIcon = '', closeIcon = '', volumeIcon = '', muteIcon = '' } = state;
  const { btnBgColor, btnTextColor } = cta ?? {};
  const styles = useThemedStyleSheet(generateStyles, { isHorizontal, isSingle, btnBgColor, btnTextColor });
  const { onEventSwitch } = useEventSwitch();

  function onButtonPress({ actionName, params = {}, text }: NonNullable<IReel['cta']>) {
    void onEventSwitch(actionName, params);
    analytics.trigger(EVENT_MAP.CTA_CLICKED, { source, Link: videoConfig?.video, Text: text, ...params });
  }

  return (
    <View style={styles.reel}>
      <CustomPressable
        accessibilityLabel="Watch this video"
        style={styles.tile}
        onPress={() =>
          actions?.onReelsThumbnailClick?.({ ...videoConfig, shareIcon, closeIcon, volumeIcon, muteIcon, source })
        }
      >
        <OptimizedImage source={{ uri: state.image }} viewWidth="FULL" style={StyleSheet.absoluteFill} />
        <OptimizedImage source={{ uri: state.videoIcon }} viewWidth="THIRD" style={styles.videoIcon} />
        <OptimizedImage
          source={{ uri: state.playButton }}
          viewWidth="THIRD"
          resizeMode="contain"
          style={styles.playButton}
        />
        {!!noOfViews && (
          <View style={styles.views}>
            <OptimizedImage
              source={{ uri: state.viewsIcon }}
              viewWidth="THIRD"
              resizeMode="contain"
              style={styles.viewsIcon}
            />
            <Typography variant="tag-regular" style={styles.viewCount}>
              {noOfViews}
            </Typography>
          </View>
        )}
      </CustomPressable>
      {!!description?.text && (
        <Typography
          variant={description.variant ?? 'body-base-regular'}
          numberOfLines={description.numberOfLines ?? 2}
          style={styles.caption}
        >
          <RenderHtml>{description.text}</RenderHtml>
        </Typography>
      )}
      {cta?.showCta && !!cta.text && (
        <>
          <View style={styles.gap} />
          <CustomPressable style={styles.button} onPress={() => onButtonPress(cta)}>
            <Typography variant={cta.variant ?? 'cta-label-lg'} style={styles.buttonLabel}>
              <RenderHtml>{cta.text}</RenderHtml>
            </Typography>
          </CustomPressable>
        </>
      )}
    </View>
  );
}
