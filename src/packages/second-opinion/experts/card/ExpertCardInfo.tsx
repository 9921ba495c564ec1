import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import type { DoctorItem } from '../../shell/data/expertShapes';
import { generateStyles } from './ExpertCard.styles';

interface IInfoProps extends Pick<DoctorItem, 'avatar' | 'displayName' | 'qualifications' | 'status' | 'tariff'> {
  doctorTitle?: string;
  /** Without the line that parts it from the rest of a card. */
  standalone?: boolean;
}

/** Who the expert is, whether they are there, and what they charge. */
export function ExpertCardInfo({
  avatar,
  displayName,
  doctorTitle,
  qualifications = [],
  status,
  tariff,
  standalone = false,
}: IInfoProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.info, !standalone && styles.infoFrame]}>
      <View style={styles.person}>
        <View style={styles.photo}>
          <OptimizedImage source={{ uri: avatar }} viewWidth="SMALL" style={styles.photo} />
          <ExpertCardInfoStatusIcon status={status} />
        </View>
        <View style={styles.details}>
          <View style={styles.nameLine}>
            <Typography variant="tag-regular" style={styles.name}>
              {displayName}
            </Typography>
            <ExpertCardInfoStatus status={status} />
          </View>
          <Typography variant="subheading-bold">{doctorTitle ?? displayName}</Typography>
          {qualifications.map((qualification, place) => (
            <Typography key={place} variant="tag-regular" style={styles.secondary}>
              {qualification}
            </Typography>
          ))}
        </View>
      </View>
      <View style={styles.tariff}>
        <Typography variant="tag-bold">
          <RenderHtml>{tariff}</RenderHtml>
        </Typography>
      </View>
    </View>
  );
}

// Availability has the same colours in every brand.
const ONLINE = '#198775';
const BUSY = '#CE7B00';

function useAvailability(status: DoctorItem['status']) {
  const { DIVIDERS, NEUTRALS } = useTheme().DLS.COLOR;
  const looks = {
    ACTIVE: { label: 'Online', ground: ONLINE, ink: NEUTRALS.WHITE },
    AWAY: { label: 'Offline', ground: DIVIDERS.LIGHT, ink: NEUTRALS.BLACK },
    BUSY: { label: 'Busy', ground: BUSY, ink: NEUTRALS.WHITE },
  };
  return status && looks[status];
}

function ExpertCardInfoStatus({ status }: Pick<DoctorItem, 'status'>) {
  const styles = useThemedStyleSheet(generateStyles);
  const availability = useAvailability(status);
  if (!availability) return null;
  return (
    <View style={[styles.pill, { backgroundColor: availability.ground }]}>
      <Typography variant="x-small" color={availability.ink} style={styles.centred}>
        {availability.label}
      </Typography>
    </View>
  );
}

function ExpertCardInfoStatusIcon({ status }: Pick<DoctorItem, 'status'>) {
  const styles = useThemedStyleSheet(generateStyles);
  const availability = useAvailability(status);
  return (
    <View style={styles.ring}>
      <View style={[styles.dot, { backgroundColor: availability?.ground }]} />
    </View>
  );
}
