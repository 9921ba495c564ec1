import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { IScoreCard } from '../page/reportRequest';
import { cardStyles } from './cardStyles';
import { Speedometer } from './Speedometer';

interface Props {
  state: IScoreCard;
  actions?: { getColorBasedOnScore?: (score: number) => string };
}

export function ScoreCard({ state: { score, scoreCardTitle, scoreCardSubtitle, condition }, actions }: Props) {
  const styles = useThemedStyleSheet(cardStyles);
  return (
    <View style={styles.card}>
      {!!score && <Speedometer score={score} color={actions?.getColorBasedOnScore?.(score)} />}
      <Typography variant="subheading-regular" style={styles.centred}>
        {scoreCardTitle} <Typography variant="subheading-bold">{condition}</Typography>
      </Typography>
      {!!scoreCardSubtitle && (
        <Typography variant="body-base-regular" style={styles.centred}>
          {scoreCardSubtitle}
        </Typography>
      )}
    </View>
  );
}
