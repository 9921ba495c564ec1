import { StyleSheet, View } from 'react-native';

import { CIRCULAR_LOADER_ANIMATION } from '@/config/animations';
import Typography from '@/lumo/src/components/common/Typography';
import { textOf } from '@/lumo/src/utils/serverData';
import { AnimationPlayer } from '@/platform/animation';

export interface ILoader {
  /** Address of an animation. */
  url?: string;
  title?: string;
  subTitle?: string;
}

export function ContactSyncLoading({ widgetData: { loader } }: { widgetData: { loader?: ILoader } }) {
  return (
    <View style={styles.column}>
      <AnimationPlayer
        source={{ uri: textOf(loader?.url) || CIRCULAR_LOADER_ANIMATION }}
        autoPlay
        loop
        style={styles.loader}
      />
      <Typography variant="heading-sm-bold" style={styles.text}>
        {textOf(loader?.title) || 'Syncing your contacts'}
      </Typography>
      <Typography variant="tag-regular" style={styles.text}>
        {textOf(loader?.subTitle) || 'We’re doing the match'}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', height: 700, maxHeight: '100%' },
  loader: { width: 70, height: 70 },
  text: { textAlign: 'center' },
});
