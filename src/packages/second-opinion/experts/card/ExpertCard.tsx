import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { DoctorItem } from '../../shell/data/expertShapes';
import type { SOCta } from '../../shell/soCta';
import { StatIcon } from '../StatIcon';
import { generateStyles } from './ExpertCard.styles';
import { ExpertCardActions } from './ExpertCardActions';
import { ExpertCardInfo } from './ExpertCardInfo';

interface IExpertCardProps {
  doctor: DoctorItem;
  onDoctorPress: () => void;
  onDoctorActionPress: (cta: SOCta) => () => void;
}

export function ExpertCard({ doctor, onDoctorPress, onDoctorActionPress }: IExpertCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { avatar, qualifications, displayName, status, tariff, title, stats, caption, footerCta } = doctor;
  return (
    <CustomPressable accessible={false} testID="expertCard" style={styles.card} onPress={() => onDoctorPress()}>
      {/* Screen readers find the card's own press here, beside its buttons. */}
      <CustomPressable onPress={() => onDoctorPress()}>
        <ExpertCardInfo {...{ avatar, qualifications, displayName, status, tariff }} doctorTitle={title} />
      </CustomPressable>
      <ExpertCardStats stats={stats} />
      <ExpertCardCaption label={caption} />
      <ExpertCardActions footerCta={footerCta} handleCtaPress={onDoctorActionPress} />
    </CustomPressable>
  );
}

function ExpertCardStats({ stats = [] }: Pick<DoctorItem, 'stats'>) {
  const styles = useThemedStyleSheet(generateStyles);
  if (stats.length === 0) return null;
  return (
    <View style={styles.stats}>
      {stats.map(({ icon, label, value }, place) => (
        <View key={place} style={styles.stat}>
          <StatIcon name={icon} size={16} color={styles.secondary.color} />
          <Typography variant="body-base-regular" numberOfLines={1} style={styles.statText}>
            {label || value}
          </Typography>
        </View>
      ))}
    </View>
  );
}

function ExpertCardCaption({ label }: { label?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  if (!label) return null;
  return (
    <View style={styles.caption}>
      <Typography variant="tag-regular">{label}</Typography>
    </View>
  );
}
