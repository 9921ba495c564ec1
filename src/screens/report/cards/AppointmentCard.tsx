import { View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import type { IScoreCard } from '../page/reportRequest';
import { cardStyles } from './cardStyles';
import { IACountDownTimer } from './IACountDownTimer';
import type { AppointmentVariant, IAppointmentDetails } from './scoreCardState';
import { StethoscopeIcon } from './StethoscopeIcon';

interface Props {
  state: Pick<IScoreCard, 'scoreCardCta'> & {
    variant?: AppointmentVariant | '';
    appointmentDetails?: Partial<IAppointmentDetails>;
    category?: string;
  };
  actions?: { onScoreCardCTAClick?: () => void };
}

/** Offers a consultation, or tells of the one that is coming. */
export function AppointmentCard({ state, actions }: Props) {
  const { scoreCardCta, variant = '', appointmentDetails, category = 'hair' } = state;
  const styles = useThemedStyleSheet(cardStyles);
  const { 100: ground, 500: color } = useTheme().DLS.COLOR.CATEGORY(category);
  const entry = scoreCardCta?.[variant];
  if (!entry) return null;
  const card = [styles.card, { backgroundColor: ground, borderColor: ground }];

  if (variant === 'IA') {
    return (
      <View style={[card, styles.row]}>
        <Typography variant="body-base-bold" color={color} style={styles.rest}>
          <RenderHtml>{entry.scoreCardCTAText}</RenderHtml>
        </Typography>
        <IACountDownTimer />
      </View>
    );
  }
  const isScheduled = variant === 'SCHEDULED';
  return (
    <View style={card}>
      <View style={styles.row}>
        <View style={styles.rest}>
          <Typography variant={isScheduled ? 'body-base-regular' : 'body-base-bold'} color={color}>
            {entry.scoreCardCTAText}
          </Typography>
          {isScheduled && (
            <Typography variant="body-base-bold" color={color}>
              {appointmentDetails?.appointmentInfo}
            </Typography>
          )}
        </View>
        <StethoscopeIcon state={{ category }} />
      </View>
      <Button textVariant="cta-label-sm" fullWidth onPress={() => actions?.onScoreCardCTAClick?.()}>
        {entry.scoreCardCTAButtonText}
      </Button>
    </View>
  );
}
