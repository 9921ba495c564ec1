import { ScrollView } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { textOf } from '../../../utils/serverData';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import { generateStyles } from './ForceUpdate.styles';

export interface IForceUpdateProps {
  /** Address of the picture. */
  image?: string;
  title?: string;
  description?: string;
  /** Label of the button. Without one there is no button. */
  label?: string;
  actions?: { onUpdateApp?: () => void };
}

/** All that a customer sees whose version may no longer be used. */
export function ForceUpdate({ image, title, description, label, actions }: IForceUpdateProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [heading, explanation, caption] = [title, description, label].map(textOf);
  return (
    // It scrolls, so that a long text never pushes the only way out off a small screen.
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <OptimizedImage source={{ uri: image }} viewWidth="THIRD" resizeMode="contain" style={styles.image} />
      {!!heading && (
        <Typography variant="heading-md-bold" style={styles.title}>
          {heading}
        </Typography>
      )}
      {!!explanation && (
        <Typography variant="body-base-regular" style={styles.description}>
          {explanation}
        </Typography>
      )}
      {!!caption && (
        <CustomPressable style={styles.button} onPress={() => actions?.onUpdateApp?.()}>
          <Typography variant="cta-label-lg" style={styles.label}>
            {caption}
          </Typography>
        </CustomPressable>
      )}
    </ScrollView>
  );
}
