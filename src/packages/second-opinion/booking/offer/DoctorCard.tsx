/*
 * Shows who the offer is for: a picture beside the name, title and qualifications, all passed in
 * as props.
 */
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import Avatar from '@/lumo/src/components/core/Avatar';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { IPaymentOptions } from '../../shell/data/booking';
import { generateStyles } from './StartConsultation.styles';

/**
 * The doctor is optional in an offer, so the caller checks for one before spreading it into these
 * props. Long qualifications are cut to one line to keep the card's height.
 */
export function DoctorCard({ avatar, qualifications, title, displayName }: NonNullable<IPaymentOptions['doctor']>) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.doctor}>
      <Avatar image={avatar} text={displayName} size={60} />
      <View style={styles.rest}>
        <Typography variant="tag-regular" style={styles.secondary}>
          {displayName}
        </Typography>
        <Typography variant="subheading-bold">{title}</Typography>
        <Typography variant="tag-regular" numberOfLines={1} style={styles.secondary}>
          {qualifications}
        </Typography>
      </View>
    </View>
  );
}
