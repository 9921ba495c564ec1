import { type ImageStyle, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import ImageContainerV2 from '../ImageContainerV2';
import RenderHtml from '../RenderHtml';
import Typography, { type ITypographyProps } from '../Typography';
import { generateStyles, type IStringComponentSteps } from './StringComponent.styles';

export interface IStringComponentProps {
  /** May hold simple markup. */
  text?: string;
  /** Address of an icon before the text. */
  image?: string;
  variant?: ITypographyProps['variant'];
  stylesConfig?: IStringComponentSteps;
  /** Ready styles, laid over the steps. */
  otherStylesConfig?: {
    container?: StyleProp<ViewStyle>;
    text?: StyleProp<TextStyle>;
    image?: StyleProp<ImageStyle>;
  };
  /** The plain look: no tint and less space. */
  hasSingleTreatmentProp?: boolean;
}

/** A label in a tinted box. */
export function StringComponent({
  text,
  image,
  variant = 'tag-regular',
  stylesConfig,
  otherStylesConfig,
  hasSingleTreatmentProp = false,
}: IStringComponentProps) {
  const styles = useThemedStyleSheet(generateStyles, { stylesConfig, hasSingleTreatmentProp });
  return (
    <View style={[styles.container, otherStylesConfig?.container]}>
      <ImageContainerV2 image={image} stylesConfig={{ image: [styles.image, otherStylesConfig?.image] }} />
      {!!text && (
        <Typography variant={variant} style={[styles.text, otherStylesConfig?.text]}>
          <RenderHtml>{text}</RenderHtml>
        </Typography>
      )}
    </View>
  );
}
