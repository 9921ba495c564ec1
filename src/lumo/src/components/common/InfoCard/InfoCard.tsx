import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import ImageContainerV2 from '../ImageContainerV2';
import { CardText, type ICardText } from './CardText';
import { generateStyles, type ICardBox } from './InfoCard.styles';

export interface IInfoCardProps {
  title?: ICardText;
  subTitle?: ICardText;
  /** Address of the icon. */
  image?: string;
  stylesConfig?: { container?: ICardBox };
}

/** An icon with a title and a line under it. */
export function InfoCard({ title, subTitle, image, stylesConfig }: IInfoCardProps) {
  const styles = useThemedStyleSheet(generateStyles, stylesConfig?.container);
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <View style={styles.container}>
      <ImageContainerV2 image={image} stylesConfig={{ width: 6, height: 6, marginEnd: 2 }} />
      <View style={styles.texts}>
        <CardText content={title} variant="body-base-bold" color={BLACK} />
        <CardText content={subTitle} variant="body-base-regular" color={BLACK} />
      </View>
    </View>
  );
}
