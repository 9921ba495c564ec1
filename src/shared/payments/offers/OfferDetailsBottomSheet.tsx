/*
 * Shows the details of one offer in a bottom sheet: a head with logo, title and subtitle, and
 * below it the terms in a scrolling part. It holds no state of its own. The back button and a
 * press on the backdrop both only call onToggle, so the sheet goes away when the parent stops
 * drawing it in answer.
 */
import { noop } from 'es-toolkit';
import { ScrollView, StyleSheet, View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { IOfferDetails } from './bannerRecords';

/**
 * Both props may be left out. Without data the sheet opens with empty texts and no terms, and
 * without onToggle a wish to close it does nothing.
 */
export interface IOfferDetailsBottomSheetProps {
  bottomSheetData?: IOfferDetails;
  actions?: { onToggle?: () => void };
}

/** Open for as long as it is drawn. */
export function OfferDetailsBottomSheet({
  bottomSheetData = {},
  actions: { onToggle = noop } = {},
}: IOfferDetailsBottomSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // The empty list lets an offer without terms be drawn by the same map. The logo box and the
  // subtitle are left out when they have no content, while the title and the heading of the terms
  // keep their place.
  const { crossIcon, image, title, subtitle, descriptionTitle, termAndConditions = [] } = bottomSheetData;
  return (
    <BaseBottomSheet visible crossIcon={crossIcon} onBackButtonPress={onToggle} onBackdropPress={onToggle}>
      <View style={styles.head}>
        <View style={styles.titleRow}>
          {image && (
            <View style={styles.logoBox}>
              <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.logo} />
            </View>
          )}
          <Typography variant="subheading-bold" role="heading" style={styles.title}>
            {title}
          </Typography>
        </View>
        {subtitle && (
          <Typography variant="body-base-regular" style={styles.subtitle}>
            {subtitle}
          </Typography>
        )}
      </View>
      <ScrollView style={styles.terms} contentContainerStyle={styles.termsContent}>
        <Typography variant="body-base-bold">{descriptionTitle}</Typography>
        {termAndConditions.map(({ indicator, condition }, position) => (
          <View key={position} style={styles.term}>
            {indicator && <Typography variant="body-base-regular">{indicator}</Typography>}
            <Typography variant="body-base-regular" style={styles.condition}>
              <RenderHtml>{condition}</RenderHtml>
            </Typography>
          </View>
        ))}
      </ScrollView>
    </BaseBottomSheet>
  );
}

/**
 * The terms get half the window's height whatever their number, so a long list scrolls inside the
 * sheet while the head stays in view, and a short one leaves space below. The flex of a condition
 * makes its text wrap in the width beside the indicator instead of running past the edge.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    head: { gap: SIZE[1], padding: SIZE[2], borderBottomWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    logoBox: {
      padding: SIZE[0.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
    },
    logo: { width: SIZE[4], height: SIZE[4] },
    title: { maxWidth: '80%' },
    subtitle: { color: COLOR.TEXT.SECONDARY_TEXT },
    terms: { height: DIMENSION.window.height / 2 },
    termsContent: { gap: SIZE[1], padding: SIZE[2] },
    term: { flexDirection: 'row', gap: SIZE[1] },
    condition: { flex: 1 },
  });
