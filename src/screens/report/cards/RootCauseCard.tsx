import { View } from 'react-native';

import ImageContainerV2 from '@/lumo/src/components/common/ImageContainerV2';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { cardStyles } from './cardStyles';

interface IAdvice {
  icon?: string;
  title?: string;
  text?: string;
}

export function RootCauseCard({ state: { icon, title, text } }: { state: IAdvice }) {
  const styles = useThemedStyleSheet(cardStyles);
  return (
    <View style={[styles.card, styles.row]}>
      <ImageContainerV2 image={icon} stylesConfig={{ width: 5, height: 5 }} />
      <View style={styles.rest}>
        {!!title && (
          <Typography variant="body-base-bold">
            <RenderHtml>{title}</RenderHtml>
          </Typography>
        )}
        {!!text && (
          <Typography variant="body-base-regular">
            <RenderHtml>{text}</RenderHtml>
          </Typography>
        )}
      </View>
    </View>
  );
}

export function RootCauseCardList({ state: { advices = [] } }: { state: { advices?: readonly IAdvice[] } }) {
  const styles = useThemedStyleSheet(cardStyles);
  if (advices.length === 0) return null;
  return (
    <View style={styles.list}>
      {advices.map((advice) => (
        <RootCauseCard key={advice.text} state={advice} />
      ))}
    </View>
  );
}
