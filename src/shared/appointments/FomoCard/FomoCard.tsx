import { ScrollView, StyleSheet, View } from 'react-native';

import AppModal from '@/lumo/src/components/common/AppModal';
import CrossIcon from '@/lumo/src/components/common/CrossIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import type { CtaLink, FomoCardConfig } from '@/stores/appointments';

interface IFomoCardProps {
  state?: FomoCardConfig & { isFomoCardVisible?: boolean };
  actions?: {
    onFomoCardClose?: () => void;
    onPrimaryCtaClicked?: (press: { link: CtaLink }) => void;
    onSecondaryCtaClicked?: () => void;
  };
}

/** A pop-up with two buttons. A tap on anything else closes it. */
export function FomoCard({ state = {}, actions = {} }: IFomoCardProps) {
  const { title, subtitle, bannerImage, primaryCTAText, secondaryCTAText, link = {}, isFomoCardVisible } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  if (!title) return null;

  const close = () => actions.onFomoCardClose?.();
  return (
    <AppModal
      visible={isFomoCardVisible}
      animationType="none"
      position="free"
      backdropColor={convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.5)}
      onBackButtonPress={close}
    >
      <ScrollView testID="fomo-card-modal" contentContainerStyle={styles.scrolled}>
        <CustomPressable accessible={false} activeOpacity={1} tabIndex={-1} style={styles.screen} onPress={close}>
          <View style={styles.card}>
            <CustomPressable
              testID="closePopIcon"
              accessibilityLabel="Close"
              hitSlop={SIZE[2]}
              style={styles.cross}
              onPress={close}
            >
              <CrossIcon />
            </CustomPressable>
            <Typography testID="title" variant="heading-sm-bold" style={styles.centred}>
              <RenderHtml>{title}</RenderHtml>
            </Typography>
            <Typography testID="subTitle" variant="body-base-regular" style={styles.centred}>
              <RenderHtml>{subtitle}</RenderHtml>
            </Typography>
            {bannerImage && (
              <OptimizedImage
                testID="bannerImage"
                source={{ uri: bannerImage }}
                viewWidth="FULL"
                resizeMode="contain"
                style={styles.banner}
              />
            )}
            <CustomPressable
              testID="primaryCta"
              style={[styles.button, styles.filled]}
              onPress={() => actions.onPrimaryCtaClicked?.({ link })}
            >
              <Typography variant="body-base-bold" color={COLOR.NEUTRALS.WHITE} style={styles.centred}>
                {primaryCTAText}
              </Typography>
            </CustomPressable>
            <CustomPressable
              testID="secondaryCta"
              style={styles.button}
              onPress={() => actions.onSecondaryCtaClicked?.()}
            >
              <Typography variant="body-base-bold" color={COLOR.TEXT.BRAND_TEXT} style={styles.centred}>
                {secondaryCTAText}
              </Typography>
            </CustomPressable>
          </View>
        </CustomPressable>
      </ScrollView>
    </AppModal>
  );
}

const WIDEST = 480;

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    scrolled: { flexGrow: 1 },
    screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: SIZE[2] },
    card: {
      width: '90%',
      maxWidth: WIDEST,
      gap: SIZE[1],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    cross: { alignSelf: 'flex-end' },
    centred: { textAlign: 'center' },
    banner: { width: '100%', height: SIZE[18] },
    button: { justifyContent: 'center', minHeight: SIZE[5.5], paddingHorizontal: SIZE[2] },
    filled: { marginTop: SIZE[1], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.PRIMARY[500] },
  });
