import { View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './EmptyHome.styles';
import { SproutPicture } from './SproutPicture';

interface IEmptyHomeProps {
  /** "" for a guest. */
  firstName: string;
  onChat: () => unknown;
  onReload: () => unknown;
}

/** What a customer finds when there is nothing for their home page yet. */
export function EmptyHome({ firstName, onChat, onReload }: IEmptyHomeProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        <SproutPicture />
      </View>
      <Typography variant="heading-md-bold" style={styles.title}>
        {firstName ? `Hi ${firstName}, good to see you` : 'Good to see you'}
      </Typography>
      <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT} style={styles.text}>
        Your page is still growing. Until it is ready, our team is happy to help you with anything you would like to
        know.
      </Typography>
      <Button fullWidth onPress={onChat}>
        Chat with us
      </Button>
      <Button fullWidth variant="tertiary" onPress={onReload}>
        Look again
      </Button>
    </View>
  );
}
