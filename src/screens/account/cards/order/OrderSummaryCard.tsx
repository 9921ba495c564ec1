/*
 * Draws a strip with an order's picture, its title, a count of items with the amount, and a
 * button. The order number comes in apart from the summary, and a tap hands that number back to
 * the caller. What happens next is the caller's to decide.
 */
import { StyleSheet, View } from 'react-native';

import Arrow from '@/lumo/src/components/common/Arrow';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export interface IOrderSummaryCardProps {
  orderNo?: string;
  orderSummary?: {
    /**
     * Printed as it comes, with no currency sign added: items 2 and amount "₹499" read "2 items
     * for ₹499".
     */
    amount?: string | number;
    items?: string | number;
    title?: string;
    buttonCta?: string;
    image?: string;
  };
  /**
   * Gets the empty string when the card was given no order number. Without this callback a tap
   * does nothing.
   */
  onClick?: (orderNo: string) => void;
}

/** An order in one line. */
export function OrderSummaryCard({ orderNo = '', orderSummary = {}, onClick }: IOrderSummaryCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TEXT } = useTheme().DLS.COLOR;
  // An absent summary has become {} by now, which keeps this line from throwing. The text below
  // uses ??, so a count or amount of 0 is still printed, while null or undefined leaves its place
  // empty.
  const { amount, items, title = '', buttonCta = '', image } = orderSummary;
  return (
    <View style={styles.strip}>
      <OptimizedImage
        testID={`${title}Image`}
        accessibilityLabel={`${title}Image`}
        source={{ uri: image }}
        viewWidth="HALF"
        resizeMode="contain"
        style={styles.image}
      />
      <View style={styles.texts}>
        <Typography testID={title} variant="body-base-regular" color={TEXT.BRAND_TEXT}>
          {title}
        </Typography>
        <Typography
          testID="orderSummary"
          variant="tag-regular"
          color={TEXT.SECONDARY_TEXT}
        >{`${items ?? ''} items for ${amount ?? ''}`}</Typography>
      </View>
      <CustomPressable
        testID={`${buttonCta}Button`}
        hitSlop={6}
        style={styles.button}
        onPress={() => onClick?.(orderNo)}
      >
        <Typography variant="cta-label-sm" color={NEUTRALS.WHITE}>
          {buttonCta}
        </Typography>
        <Arrow />
      </CustomPressable>
    </View>
  );
}

/**
 * The texts take the width that the picture and the button leave, so a long title takes no room
 * from the button.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[100],
    },
    image: { width: SIZE[6], height: SIZE[6] },
    texts: { flex: 1 },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      minHeight: SIZE[4],
      paddingHorizontal: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
  });
