import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { VideoWrapper } from '@/lumo/src/components/common/VideoPlayer';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { AnimationPlayer } from '@/platform/animation';

import { WidgetErrorBoundary } from '../../runtime/WidgetErrorBoundary';
import { frameLayout, generateStyles, type IWidgetFrameLayout } from './BaseWidgetComponent.styles';
import { Footer, Header, Subtitle, Title } from './parts';

export interface IBaseWidgetComponentProps {
  children?: ReactNode;
  customStyles?: StyleProp<ViewStyle>;
  layout?: IWidgetFrameLayout | null;
  /** Names the widget in the error log. */
  widgetId?: string;
}

const NO_LAYOUT = {};

/** A background plays by itself, over and over, without a sound. */
const VIDEO = { isMuted: true, config: { loop: true, resizeMode: 'cover' } } as const;

function Background({ layout }: { layout: Shaped<typeof frameLayout> }) {
  const { backgroundImage, backgroundVideo, backgroundVideoThumbnail, backgroundLottie } = layout;
  const fill = StyleSheet.absoluteFill;
  if (backgroundImage) {
    return <OptimizedImage source={{ uri: backgroundImage }} viewWidth="FULL" resizeMode="cover" style={fill} />;
  }
  if (backgroundVideo) {
    return (
      <View style={fill}>
        <VideoWrapper uri={backgroundVideo} thumbnailUrl={backgroundVideoThumbnail} state={VIDEO} />
      </View>
    );
  }
  return backgroundLottie ? <AnimationPlayer source={{ uri: backgroundLottie }} autoPlay loop style={fill} /> : null;
}

/** A widget's insets and background, as its page lays them out. */
export function BaseWidgetComponent({ children, customStyles, widgetId = '', ...sent }: IBaseWidgetComponentProps) {
  const layout = frameLayout(sent.layout);
  const styles = useThemedStyleSheet(generateStyles, layout ?? NO_LAYOUT);
  return (
    <View key={widgetId} style={[styles.frame, customStyles]}>
      {layout && <Background layout={layout} />}
      <WidgetErrorBoundary drawnFrom={[children]} widgetIdentifier={widgetId}>
        {children}
      </WidgetErrorBoundary>
    </View>
  );
}

BaseWidgetComponent.Title = Title;
BaseWidgetComponent.Subtitle = Subtitle;
BaseWidgetComponent.Header = Header;
BaseWidgetComponent.Footer = Footer;
