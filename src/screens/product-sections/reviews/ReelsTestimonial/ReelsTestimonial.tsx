import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { Carousel } from './Carousel';
import { Header } from './Header';
import { ImageThumbnail, type IReelActions } from './ImageThumbnail';
import type { IReel, reelsTestimonial } from './shape';

export interface IReelsTestimonialProps extends Omit<Shaped<typeof reelsTestimonial>, 'list'> {
  data?: readonly IReel[];
  showPaginationDots?: boolean;
  actions?: IReelActions;
}

/** Short videos in which customers tell how it went. */
export function ReelsTestimonial({
  data = [],
  header,
  commonIconConfig,
  isHorizontal = false,
  shouldShow = true,
  bgColor,
  havePadding,
  showPaginationDots,
  from = 'PDP Reels Section',
  actions,
}: IReelsTestimonialProps) {
  const styles = useThemedStyleSheet(generateStyles, { bgColor, havePadding });
  if (!shouldShow || data.length === 0) return null;
  return (
    <View style={styles.section}>
      <Header {...header} />
      <Carousel
        data={data}
        showPaginationDots={showPaginationDots}
        renderItem={({ item }) => (
          <ImageThumbnail
            state={{ ...item, ...commonIconConfig, isHorizontal, source: from }}
            actions={actions}
            isSingle={data.length === 1}
          />
        )}
      />
    </View>
  );
}

ReelsTestimonial.actions = ['onReelsThumbnailClick'];

const generateStyles = ({ DLS: { SIZE } }: ITheme, look: Pick<IReelsTestimonialProps, 'bgColor' | 'havePadding'>) =>
  StyleSheet.create({
    section: {
      marginTop: SIZE[5],
      backgroundColor: look.bgColor,
      ...(look.havePadding ? { paddingVertical: SIZE[4], marginBottom: SIZE[3] } : { paddingBottom: SIZE[3] }),
    },
  });
