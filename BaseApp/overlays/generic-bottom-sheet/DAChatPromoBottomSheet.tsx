/*
 * Shows a promotion with a title, a text, a banner and two buttons, all taken from an unchecked
 * `config` that `promo` reads first. Either button goes through `answer`, which accepts one press,
 * starts that button's action if it has one, and closes the sheet.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAppActions } from '@/actions';
import type { IAppAction } from '@/core/actions';
import Button from '@/lumo/src/components/common/Button';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { promo } from '@/stores/overlays/promoShape';

interface Props {
  config?: unknown;
  closeBottomSheet: () => void;
}

/** Offers the chat with a doctor's assistant. */
export function DAChatPromoBottomSheet({ config, closeBottomSheet }: Props) {
  // Should `promo` return nothing, all fields are undefined and a press on either button just
  // closes the sheet.
  const { title, subtitle, bannerImage, ...buttons } = promo(config) ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  const { handleAppActionsAsync } = useAppActions();
  // A ref rather than state: it changes at once, so a quick second press or the other button is
  // ignored before any new render.
  const isAnswered = useRef(false);

  function answer(action?: IAppAction): void {
    if (isAnswered.current) return;
    isAnswered.current = true;
    // Not awaited, so the sheet closes without waiting for the action to finish.
    if (action) void handleAppActionsAsync([action]);
    closeBottomSheet();
  }

  // The buttons stay outside the scroll view and in reach however long the text is.
  return (
    <View style={styles.sheet}>
      <ScrollView bounces={false} contentContainerStyle={styles.offer}>
        <Typography role="heading" variant="heading-sm-bold">
          {title}
        </Typography>
        <Typography variant="body-base-regular">{subtitle}</Typography>
        <OptimizedImage source={{ uri: bannerImage }} resizeMode="contain" style={styles.banner} />
      </ScrollView>
      <Button fullWidth textVariant="body-base-bold" onPress={() => answer(buttons.primaryCTA)}>
        {buttons.primaryCTAText}
      </Button>
      <Button fullWidth variant="tertiary" textVariant="body-base-bold" onPress={() => answer(buttons.secondaryCTA)}>
        {buttons.secondaryCTAText}
      </Button>
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    sheet: { flexShrink: 1, alignSelf: 'stretch', padding: SIZE[2], paddingBottom: SIZE[1] },
    offer: { gap: SIZE[1], paddingBottom: SIZE[2] },
    banner: { width: '100%', height: SIZE[22] },
  });
