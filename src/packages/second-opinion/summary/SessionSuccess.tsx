import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { SO_STRINGS } from '../shell/strings';
import { generateStyles } from './summary.styles';

type ISessionSuccessProps = Record<'chatId' | 'paymentMethod' | 'totalSessionTime', string>;

export function SessionSuccess({ chatId, paymentMethod, totalSessionTime }: ISessionSuccessProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const picture = useDynamicConfigStore(getConfig)?.assets?.images?.thumbsUp;
  const line = (label: string, value: string) => (
    <Typography variant="tag-regular" style={styles.secondary}>
      {label}
      <Typography variant="tag-bold">{value}</Typography>
    </Typography>
  );
  return (
    <View style={styles.success}>
      {!!picture && <OptimizedImage source={{ uri: picture }} resizeMode="contain" style={styles.successPicture} />}
      <View style={styles.successLines}>
        <Typography variant="body-base-bold" style={styles.successText}>
          {SO_STRINGS.totalSessionTime + totalSessionTime}
        </Typography>
        {line(SO_STRINGS.chatId, `#${chatId}`)}
        {line(SO_STRINGS.paymentMethod, paymentMethod)}
      </View>
    </View>
  );
}
