import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import WidgetLayout from '@/widgets/frames/WidgetLayout';

import { type ISocialMediaImageProps, SocialMediaImage } from './SocialMediaImage';

interface ISocialMediaCardProps {
  shouldShow?: boolean;
  title?: string;
  description?: string;
  images?: readonly (ISocialMediaImageProps | null)[];
  color?: { titleColor?: string; descriptionColor?: string; backgroundColor?: string } | null;
  layout?: { marginTop?: number; marginBottom?: number } | null;
}

/** Where else customers can follow us. */
export function SocialMediaCard({
  shouldShow = true,
  title,
  description,
  images,
  color,
  layout,
}: ISocialMediaCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const pages = recordsOf(images);
  if (shouldShow !== true || pages.length === 0) return null;
  return (
    <WidgetLayout margin={{ top: layout?.marginTop ?? SIZE[5], bottom: layout?.marginBottom }}>
      <View style={[styles.card, { backgroundColor: textOf(color?.backgroundColor) || COLOR.BACKGROUND[200] }]}>
        <Typography variant="heading-sm-bold" color={textOf(color?.titleColor)} style={styles.text}>
          {textOf(title)}
        </Typography>
        <Typography
          variant="body-base-regular"
          color={textOf(color?.descriptionColor) || COLOR.TEXT.SECONDARY_TEXT}
          style={styles.text}
        >
          {textOf(description)}
        </Typography>
        <View style={styles.pages}>
          {pages.map((page, index) => (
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
