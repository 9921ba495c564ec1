import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { imageUrl } from '@/config/origins';
import Button from '@/lumo/src/components/common/Button';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { IErrorView } from './shape';

/** The button of a page that couldn't be loaded. */
export const TRY_AGAIN = 'Try again';

export interface IErrorScreenProps extends IErrorView {
  /** Without it there is no button. */
  handleOnCtaClick?: () => void;
  styles?: { errorOuterContainerStyles?: StyleProp<ViewStyle> };
}

/** Stands in place of a page, or of its products, when there is nothing to show. */
export function ErrorScreen({
  image = imageUrl('warning'),
  title = 'Sorry, Something went wrong!',
  subText = 'Please try again after sometime, we will get back soon!',
  buttonText = '',
  handleOnCtaClick,
  styles: callers,
}: IErrorScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.container, callers?.errorOuterContainerStyles]}>
      <OptimizedImage source={{ uri: image }} viewWidth="HALF" resizeMode="contain" style={styles.image} />
      {!!title && (
        <Typography variant="body-base-bold" role="heading" style={styles.title}>
          {title}
        </Typography>
      )}
      {!!subText && (
        <Typography variant="tag-regular" style={styles.subText}>
          {subText}
        </Typography>
      )}
      {!!buttonText && handleOnCtaClick && (
        <Button variant="secondary" size="md" style={styles.button} onPress={() => handleOnCtaClick()}>
          {buttonText}
        </Button>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    container: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      paddingVertical: SIZE[4],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    image: { width: SIZE[14], height: SIZE[14], marginBottom: SIZE[1] },
    title: { maxWidth: '75%', textAlign: 'center' },
    subText: { maxWidth: '88%', textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    button: { height: SIZE[5], marginTop: SIZE[1], paddingHorizontal: SIZE[2] },
  });
