import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

import { IssueBanner } from './IssueBanner';

export interface IExpectedDeliverySectionProps {
  /** As it is to be shown. */
  date?: string;
  /** The recipient's. */
  name?: string;
  /** The lines of the address. */
  shippingDetails?: readonly string[];
  actions?: { onEmailClick?: () => void; onChatWithUsClick?: () => void };
}

const EXPECTED_DELIVERY_DATE = 'Expected Delivery Date';
const SHIPPING_DETAILS = 'Shipping Details';
const EDIT_SHIPPING_DETAILS = 'Want to edit shipping details?';

/** When and where an order arrives. */
export function ExpectedDeliverySection({
  date = '',
  name = '',
  shippingDetails = [],
  actions,
}: IExpectedDeliverySectionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.card}>
      <View style={styles.facts}>
        {!!date && (
          <>
            <Typography variant="tag-regular" style={styles.label}>
              {EXPECTED_DELIVERY_DATE}
            </Typography>
            <Typography variant="subheading-bold" style={styles.date}>
              {date}
            </Typography>
          </>
        )}
        <Typography variant="tag-regular" style={styles.label}>
          {SHIPPING_DETAILS}
        </Typography>
        {!!name && <Typography variant="body-base-bold">{name}</Typography>}
        {shippingDetails.length > 0 && (
          <Typography variant="body-base-regular">{shippingDetails.join('\n')}</Typography>
        )}
      </View>
      <IssueBanner
        title={EDIT_SHIPPING_DETAILS}
        actions={{ onEmail: actions?.onEmailClick, onChatWithUs: actions?.onChatWithUsClick }}
      />
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      width: '96%',
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
      boxShadow: `0 1px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.12)}`,
    },
    facts: {
      gap: SIZE[0.5],
      marginHorizontal: SIZE[2],
      paddingVertical: SIZE[2],
      borderBottomWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    label: { color: COLOR.TEXT.SECONDARY_TEXT },
    date: { marginBottom: SIZE[1.5] },
  });
