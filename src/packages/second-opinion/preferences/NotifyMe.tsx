/*
 * Shows a card sheet whose picture, texts and button come from the notifyMeScreen entry of the
 * dynamic config. The hook joins that entry with two handlers: the button runs the configured
 * action, the close button goes back. The route's parameters feed the analytics events alone and
 * change nothing that is drawn. Config may be absent, so the view has to stand with no more than
 * its empty texts and the close button.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { AnimationPlayer } from '@/platform/animation';

import { SO_EVENT_NAMES } from '../shell/analytics/eventNames';
import { trackEvent } from '../shell/analytics/useAnalytics';
import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { CloseButton, ScreenSheet } from '../shell/ScreenSheet';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { GO_BACK, useActionsWhileFocused } from '../shell/useActions';

function useNotifyMe({ route: { params } }: IScreenProps) {
  const { genericActionHandler, genericCtaHandler } = useActionsWhileFocused();
  const config = useDynamicConfigStore(getConfig)?.screenConfigs?.notifyMeScreen;

  // Sent after the first render, and again if the open screen is handed a new params object. The
  // spread gives the event its own copy of the parameters.
  useEffect(() => trackEvent(SO_EVENT_NAMES.NOTIFY_MODAL_VIEWED, { ...params }), [params]);

  return {
    config,
    onCtaPress: (): void => {
      // A button without a configured action still counts as clicked: the event is sent, but
      // nothing opens.
      if (config?.ctaAction) genericCtaHandler(config.ctaAction, 'NotifyMe');
      trackEvent(SO_EVENT_NAMES.NOTIFY_MODAL_CTA_CLICKED, { ...params });
    },
    onBack: () => genericActionHandler(GO_BACK),
  };
}

function NotifyMe(props: IScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { config, onCtaPress, onBack } = useNotifyMe(props);
  // The empty object lets the destructuring work before there is a config. An animation wins over
  // an image when both are given, and without ctaText there is no button to press.
  const { bannerAnimation, bannerImage, title, subtitle, ctaText } = config ?? {};
  return (
    <ScreenSheet isCard>
      {!!bannerAnimation && (
        <AnimationPlayer
          autoPlay
          loop
          resizeMode="contain"
          source={{ uri: bannerAnimation }}
          style={styles.animation}
        />
      )}
      {!bannerAnimation && !!bannerImage && (
        <OptimizedImage source={{ uri: bannerImage }} viewWidth="FULL" resizeMode="cover" style={styles.banner} />
      )}
      <View style={styles.body}>
        <Typography role="heading" variant="subheading-bold" style={styles.title}>
          {title}
        </Typography>
        <Typography variant="tag-regular" style={styles.subtitle}>
          {subtitle}
        </Typography>
        {!!ctaText && <Button fullWidth textVariant="cta-label-lg" label={ctaText} onPress={onCtaPress} />}
      </View>
      <CloseButton style={styles.close} onPress={onBack} />
    </ScreenSheet>
  );
}

export const NotifyMeScreen = (props: IScreenProps) => (
  <AppLayoutLocal isTransparent>
    <NotifyMe {...props} />
  </AppLayoutLocal>
);

/**
 * Declared below the component that uses it, which works because it is read during rendering,
 * after the module has been evaluated.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    banner: { width: '100%', height: 160 },
    animation: { width: '100%', height: 140, marginTop: SIZE[2] },
    body: { gap: SIZE[1], padding: SIZE[2] },
    // Clear of the close button, when no banner stands above.
    title: { textAlign: 'center', marginHorizontal: SIZE[3] },
    subtitle: { textAlign: 'center', marginBottom: SIZE[1], color: COLOR.TEXT.SECONDARY_TEXT },
    close: { position: 'absolute', top: 0, right: 0 },
  });
