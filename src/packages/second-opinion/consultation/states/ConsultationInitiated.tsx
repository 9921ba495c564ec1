import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useSecondsLeft, useThemedStyleSheet } from '@/lumo/src/hooks';

import { clockText } from '../../chat/tracker/getTimerFromDate';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { SO_STRINGS } from '../../shell/strings';
import { WithdrawButton } from '../ending/WithdrawButton';
import { AnimatedLoopingText } from './AnimatedLoopingText';
import { StateAnimation } from './StateAnimation';
import { StateFrame } from './StateFrame';
import { generateStyles } from './states.styles';

/** Seconds. */
const ESTIMATED_WAIT = 120;
const NO_KNOWLEDGE: readonly string[] = [];

const useConsultationInitiated = () => ({ time: clockText(useSecondsLeft(ESTIMATED_WAIT)) });

/** Until the doctor has answered. */
export function ConsultationInitiated({ onWithdraw }: { onWithdraw: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  const config = useDynamicConfigStore(getConfig);
  const { time } = useConsultationInitiated();
  return (
    <StateFrame corner={<WithdrawButton onPress={onWithdraw} />}>
      <StateAnimation name="waitingForDoctorToAcceptBooking" />
      <Typography variant="body-base-light" style={styles.text}>
        {config?.screenConfigs?.consultation?.waitingForDoctorToAccept ?? SO_STRINGS.waitingForDoctorToAccept}
      </Typography>
      <View style={styles.knowledge}>
        <AnimatedLoopingText textArray={config?.knowledgeList ?? NO_KNOWLEDGE} loopDelay={5000} />
      </View>
      <Typography variant="body-base-light" style={styles.text}>
        {SO_STRINGS.estimatedTime}
        <Typography variant="body-base-bold">{time}</Typography>
      </Typography>
    </StateFrame>
  );
}
