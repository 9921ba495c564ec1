import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { IPDPConfig } from '@/stores/app-utilities';

import { generateStyles } from './cards.styles';

interface IBuyNowAppointmentCardProps extends NonNullable<IPDPConfig['buyNowAppointmentCardData']> {
  productImage?: string;
  productName?: string;
  isRx?: boolean;
  prescriptionAvailable?: boolean;
  appointmentTime?: string;
  /** The customer has an appointment already, which this order doesn't move. */
  scheduledAppointAvailable?: boolean;
  iaAvailable?: boolean;
  isBookSlotDataAvailable?: boolean;
  immediate?: boolean;
  /** The order is being made with this slot. */
  isBusy?: boolean;
  onEditClick?: () => void;
}

function Consultation({
  appointmentTitle,
  appointmentSubtitle = '',
  scheduledAppointmentSubtitle = 'You audio consultation will start after order placement',
  appointmentTime = '',
  editAppointmentImage,
  scheduledAppointAvailable,
  iaAvailable,
  isBookSlotDataAvailable,
  immediate,
  isBusy,
  onEditClick,
}: IBuyNowAppointmentCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const isRightAway = immediate || (iaAvailable && !isBookSlotDataAvailable);
  return (
    <View style={[styles.row, styles.consultation]}>
      <View style={styles.texts}>
        <Typography variant="tag-regular">{appointmentTitle}</Typography>
        <Typography variant="x-small" style={styles.note}>
          {isRightAway ? (
            <RenderHtml>{scheduledAppointmentSubtitle}</RenderHtml>
          ) : (
            `${appointmentSubtitle} ${appointmentTime}`
          )}
        </Typography>
      </View>
      {!!editAppointmentImage && !scheduledAppointAvailable && (
        <CustomPressable
          accessibilityLabel="Change the consultation"
          aria-busy={isBusy}
          disabled={isBusy}
          hitSlop={12}
          onPress={() => onEditClick?.()}
        >
          <OptimizedImage source={{ uri: editAppointmentImage }} viewWidth="SMALL" style={styles.icon} />
        </CustomPressable>
      )}
    </View>
  );
}

/** The product and, where it needs a prescription that the customer lacks, the doctor's call that comes with it. */
export function BuyNowAppointmentCard(props: IBuyNowAppointmentCardProps) {
  const { productImage, productName = '', productTypeImage, productSubtitle, isRx, prescriptionAvailable } = props;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {!!productImage && <OptimizedImage source={{ uri: productImage }} viewWidth="SMALL" style={styles.picture} />}
        <View style={styles.texts}>
          <Typography variant="body-base-regular" numberOfLines={2}>
            {productName}
          </Typography>
          {isRx && (
            <View style={styles.tightRow}>
              {!!productTypeImage && (
                <OptimizedImage source={{ uri: productTypeImage }} viewWidth="SMALL" style={styles.mark} />
              )}
              <Typography variant="x-small" style={styles.note}>
                {productSubtitle}
              </Typography>
            </View>
          )}
        </View>
      </View>
      {isRx && !prescriptionAvailable && <Consultation {...props} />}
    </View>
  );
}
