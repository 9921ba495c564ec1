/*
 * Lays texts and a button over a background picture, with a doctor's picture at the right. The
 * record lists the fields of the card's data, and behindShape joins it with the view into the
 * exported widget. A tap on the button goes out through the actions with the card's id.
 */
import { StyleSheet, View } from 'react-native';

import { address, identifier, record, text } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

/**
 * The type of the props is derived from this record, so the two can't drift apart when a field
 * changes.
 */
const orderTestCard = record({
  id: identifier,
  title: text,
  subtext: text,
  backgroundImage: address,
  doctorImage: address,
  ctaButtonText: text,
});

export type IOrderTestCardProps = WidgetProps<typeof orderTestCard, { onOrderATestNow: (id: string | number) => void }>;

/**
 * Stands in for a button text that is missing or empty, since the view picks it with ||.
 */
const ORDER_A_TEST_NOW = 'Order A Test Now';

/** Invites the customer to order a lab test. */
export const OrderTestCard = behindShape(orderTestCard, OrderTestCardView);

/**
 * A function declaration is hoisted, which lets behindShape take it above; a const would not be
 * initialised there yet. The texts come last in the tree, so they lie over both pictures.
 */
function OrderTestCardView({
  id = '',
  title,
  subtext,
  backgroundImage,
  doctorImage,
  ctaButtonText,
  actions,
}: IOrderTestCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: backgroundImage }} viewWidth="FULL" style={styles.background} />
      <OptimizedImage
        source={{ uri: doctorImage }}
        viewWidth="THIRD"
        resizeMode="contain"
        contentPosition="bottom"
        style={[styles.doctor, !!subtext && styles.largeDoctor]}
      />
      <View style={styles.texts}>
        {!!title && (
          <Typography variant="subheading-bold" style={styles.title}>
            {title}
          </Typography>
        )}
        {!!subtext && (
          <Typography variant="body-base-regular" style={styles.subtext}>
            {subtext}
          </Typography>
        )}
        <CustomPressable hitSlop={6} style={styles.button} onPress={() => actions.onOrderATestNow?.(id)}>
          <Typography variant="cta-label-sm" style={styles.label}>
            {ctaButtonText || ORDER_A_TEST_NOW}
          </Typography>
        </CustomPressable>
      </View>
    </View>
  );
}

// Has to match the key in the type of the props and the action that the button calls.
OrderTestCardView.actions = ['onOrderATestNow'];

/**
 * The doctor's picture rises above the card by SIZE[1.5], or by SIZE[3] with a subtext, and the
 * card's top margin of SIZE[3] leaves room for the larger rise. Texts and picture take 66% and 32%
 * of the width. With a subtext the picture grows to 38%, which makes 104%, so its box reaches 4%
 * under the text column.
 */
function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) {
  const tint = COLOR.CATEGORY('performance');
  return StyleSheet.create({
    card: { marginTop: SIZE[3], marginHorizontal: SIZE[2], borderRadius: BORDER_RADIUS[1], backgroundColor: tint[200] },
    background: { position: 'absolute', width: '100%', height: '100%', borderRadius: BORDER_RADIUS[1] },
    doctor: { position: 'absolute', top: -SIZE[1.5], right: 0, bottom: 0, width: '32%' },
    largeDoctor: { top: -SIZE[3], width: '38%' },
    texts: { alignItems: 'flex-start', gap: SIZE[1], width: '66%', padding: SIZE[2] },
    title: { color: tint[400] },
    subtext: { color: COLOR.TEXT.SECONDARY_TEXT },
    button: {
      justifyContent: 'center',
      minHeight: SIZE[4],
      paddingHorizontal: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: tint[400],
    },
    label: { color: COLOR.NEUTRALS.WHITE },
  });
}
