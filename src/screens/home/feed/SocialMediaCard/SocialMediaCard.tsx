import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import WidgetLayout from '@/widgets/frames/WidgetLayout';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { socialMediaCard } from './shape';
import { SocialMediaImage } from './SocialMediaImage';

/** Where else customers can follow us. */
export const SocialMediaCard = behindShape(socialMediaCard, SocialMediaCardView);

type Props = WidgetProps<typeof socialMediaCard>;

function SocialMediaCardView({ shouldShow, title, description, images, color, layout }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  if (!shouldShow) return null;
  return (
    <WidgetLayout margin={{ top: layout?.marginTop ?? SIZE[5], bottom: layout?.marginBottom }}>
      <View style={[styles.card, { backgroundColor: color?.backgroundColor ?? COLOR.BACKGROUND[200] }]}>
        <Typography variant="heading-sm-bold" color={color?.titleColor} style={styles.text}>
          {title}
        </Typography>
        <Typography
          variant="body-base-regular"
          color={color?.descriptionColor ?? COLOR.TEXT.SECONDARY_TEXT}
          style={styles.text}
        >
          {description}
        </Typography>
        <View style={styles.pages}>
          {images.map((page, index) => (
            <SocialMediaImage key={index} {...page} />
          ))}
        </View>
      </View>
    </WidgetLayout>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { alignItems: 'center', gap: SIZE[1], padding: SIZE[2] },
    text: { textAlign: 'center' },
    pages: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SIZE[2], marginTop: SIZE[1] },
  });
