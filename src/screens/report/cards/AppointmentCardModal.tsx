import { View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { cardStyles } from './cardStyles';
import type { IAppointmentDetails } from './scoreCardState';

interface Props {
  state: { appointmentDetails?: Partial<IAppointmentDetails>; category?: string; imageUploaded?: boolean };
  actions?: { onUploadImageClick?: () => void };
}

/** What a sheet tells of the coming appointment. */
export function AppointmentCardModal({
  state: { appointmentDetails = {}, category, imageUploaded = false },
  actions,
}: Props) {
  const styles = useThemedStyleSheet(cardStyles);
  const { 100: ground, 500: color } = useTheme().DLS.COLOR.CATEGORY(category);
  if (Object.keys(appointmentDetails).length === 0) return null;
  const { title, concern, appointmentId, appointmentInfo, appointmentDetailsCardCTA } = appointmentDetails;
  return (
    <View style={styles.card}>
      <Typography variant="heading-sm-bold">{title}</Typography>
      <View style={[styles.pill, { backgroundColor: ground }]}>
        <Typography variant="x-small" color={color}>
          {concern} concern
        </Typography>
      </View>
      <Typography variant="subheading-regular">Booking ID {appointmentId}</Typography>
      <Typography variant="subheading-regular">
        Scheduled on{' '}
        <Typography variant="subheading-bold" color={color}>
          {appointmentInfo}
        </Typography>
      </Typography>
      {!imageUploaded && (
        <Button fullWidth onPress={() => actions?.onUploadImageClick?.()}>
          {appointmentDetailsCardCTA}
        </Button>
      )}
    </View>
  );
}
