import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import { recordsOf, textOf } from '../../../utils/serverData';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';

interface IBannerEntry {
  image?: string;
  subtext?: string;
  iconUrl?: string;
  lineOne?: string;
  lineTwo?: string;
}

export interface IImageBannerProps {
  bannerData?: readonly IBannerEntry[];
  /** In a cart with prescribed products the entries have an icon and two lines. */
  rxCart?: boolean;
}

/** Reasons to buy: small pictures with a caption, side by side. */
export function ImageBanner({ bannerData, rxCart = false }: IImageBannerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.container}>
      {recordsOf(bannerData).map(({ image, subtext, iconUrl, lineOne, lineTwo }, index) => (
        <View key={index} style={styles.entry}>
          <OptimizedImage
            source={{ uri: rxCart ? iconUrl : image }}
            viewWidth="THIRD"
            resizeMode="contain"
            style={styles.image}
          />
          {(rxCart ? [lineOne, lineTwo] : [subtext]).map((line, position) => (
            <Typography key={position} variant="tag-regular" style={styles.line}>
              {textOf(line)}
            </Typography>
          ))}
        </View>
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-around',
      marginTop: SIZE[3.5],
      paddingHorizontal: SIZE[3.5],
    },
    entry: { flex: 1, alignItems: 'center', marginBottom: SIZE[2] },
    image: { width: SIZE[3.5], height: SIZE[3.5], margin: SIZE[0.25] },
    line: { width: '100%', textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
  });
