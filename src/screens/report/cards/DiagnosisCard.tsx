import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { cardStyles } from './cardStyles';

interface Props {
  state: { heading?: string; diagnosis?: string; text?: string; details?: string };
}

/** The diagnosis in words. */
export function DiagnosisCard({ state: { heading, diagnosis, text, details } }: Props) {
  const styles = useThemedStyleSheet(cardStyles);
  return (
    <View style={styles.card}>
      <Typography variant="heading-sm-bold">{heading}</Typography>
      <Typography variant="subheading-regular">
        {text} <Typography variant="subheading-bold">{diagnosis}</Typography>
      </Typography>
      <Typography variant="body-base-regular">{details}</Typography>
    </View>
  );
}
