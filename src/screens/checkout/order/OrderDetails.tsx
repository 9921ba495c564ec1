/*
 * Shows a heading that unfolds into a card for each ordered product and the bill below them. The
 * one piece of state is whether it is open; products, bill and actions pass through from the
 * caller to the parts that draw them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { DisclosureChevron } from '@/lumo/src/components/common/DisclosureChevron';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { PaymentSummaryV2 } from '@/shared/checkout/PaymentSummaryV2';
import type { IBillingSummary } from '@/stores/cart';

import { type IOrderDetailsCardProps, type IOrderedProduct, OrderDetailsCard } from './OrderDetailsCard';

/**
 * Takes the type of `actions` from the product card, so that a change there reaches the callers of
 * this component too.
 */
export interface IOrderDetailsProps extends Pick<IOrderDetailsCardProps, 'actions'> {
  title?: string;
  /**
   * Shown in the given order. The cards are keyed by their place, which lets two equal products
   * stand side by side without clashing keys.
   */
  orderData?: readonly IOrderedProduct[];
  /** The order's bill. */
  receiptV3?: IBillingSummary;
}

/** An order's products and bill, folded under a heading. */
export function OrderDetails({ title = 'Order Details', orderData = [], receiptV3, actions }: IOrderDetailsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Folded at first, and again whenever the component is mounted anew.
  const [isOpen, setIsOpen] = useState(false);
  // While folded, the cards and the bill are not mounted at all, so state inside them doesn't
  // outlast a folding. Each card is passed as the last element, which leaves out the dividing
  // lines.
  return (
    <View style={styles.card}>
      <CustomPressable
        testID="orderDetailCta"
        aria-expanded={isOpen}
        style={styles.heading}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Typography variant="subheading-bold" style={styles.title}>
          {title}
        </Typography>
        <View style={styles.square}>
          <DisclosureChevron isOpen={isOpen} />
        </View>
      </CustomPressable>
      {isOpen && (
        <>
          {orderData.map((product, place) => (
            <OrderDetailsCard key={place} product={product} actions={actions} isLastElement />
          ))}
          <PaymentSummaryV2 state={receiptV3} />
        </>
      )}
    </View>
  );
}

/**
 * The title takes the free width and so pushes the square with the chevron to the far edge.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { backgroundColor: COLOR.BACKGROUND[200] },
    heading: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2], padding: SIZE[2] },
    title: { flex: 1 },
    square: {
      alignItems: 'center',
      justifyContent: 'center',
      width: SIZE[3],
      height: SIZE[3],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.PRIMARY[500],
    },
  });
