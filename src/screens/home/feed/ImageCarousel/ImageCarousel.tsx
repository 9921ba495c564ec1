import { FlatList, StyleSheet } from 'react-native';

import { useAppActions, useIsUnderWay } from '@/actions';
import type { IAppAction } from '@/core/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { textsOf } from '@/lumo/src/utils/serverData';

interface IImageCarouselProps {
  widgetData?: {
    /** Addresses. */
    imageList?: readonly string[] | null;
    /** Run by a press on any of the pictures. */
    actions?: readonly IAppAction[] | null;
  } | null;
}

/** Large pictures in a row, all leading to the same place. */
export function ImageCarousel({ widgetData }: IImageCarouselProps) {
  const { handleAppActions } = useAppActions();
  const images = textsOf(widgetData?.imageList);
  const isBusy = useIsUnderWay(widgetData?.actions);
  const styles = useThemedStyleSheet(generateStyles, { isSingle: images.length === 1 });
  if (images.length === 0) return null;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
      data={images}
      // A page may show the same picture twice.
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <CustomPressable
          accessibilityLabel={`Picture ${index + 1}`}
          aria-busy={isBusy}
          style={styles.item}
          onPress={() => handleAppActions(widgetData?.actions)}
        >
          <OptimizedImage source={{ uri: item }} viewWidth="FULL" resizeMode="contain" style={styles.picture} />
        </CustomPressable>
      )}
    />
  );
}

function generateStyles({ DLS: { SIZE }, DIMENSION: { window } }: ITheme, { isSingle }: { isSingle: boolean }) {
  return StyleSheet.create({
    list: { marginTop: SIZE[2] },
    content: isSingle
      ? { width: '100%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: SIZE[2] }
      : { paddingLeft: SIZE[2] },
    item: isSingle
      ? { width: window.width * 0.9, height: window.height * 0.3 }
      : { width: window.width * 0.85, height: window.height * 0.35, paddingRight: SIZE[2] },
    picture: { width: '100%', height: '100%' },
  });
}
