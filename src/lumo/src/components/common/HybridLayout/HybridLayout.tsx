import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import Typography from '../Typography';
import type { IHybridItem, IHybridLayout } from './shape';

export interface IHybridLayoutProps {
  widgetData: IHybridLayout & {
    onItemPress: (item: IHybridItem) => () => void;
    /** Tells whether what a press on the item has started is under way. */
    isItemBusy?: (item: IHybridItem) => boolean;
  };
}

const DEFAULT_COLUMNS = 2;

/** In percent, rounded down: three thirds that add up to a hair more than the row would wrap. */
const shareOf = (span: number, columns: number) => Math.floor(Math.min(span / columns, 1) * 10_000) / 100;

/** Pictures with captions in a grid that wraps, each as many columns wide as it asks for. */
export function HybridLayout({ widgetData: { columns, items, onItemPress, isItemBusy } }: IHybridLayoutProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.grid}>
      {items.map((item, place) => {
        const { image, title, text, span, aspectRatio, action, analyticsData } = item;
        const share = shareOf(span || 1, columns || DEFAULT_COLUMNS);
        const cell = [styles.cell, { width: `${share}%` as const }];
        const content = (
          <>
            {!!image && (
              <OptimizedImage
                source={{ uri: image }}
                viewWidth={share > 50 ? 'FULL' : 'HALF'}
                style={[styles.picture, { aspectRatio }]}
              />
            )}
            {!!title && <Typography variant="body-base-bold">{title}</Typography>}
            {!!text && (
              <Typography variant="tag-regular" style={styles.text}>
                {text}
              </Typography>
            )}
          </>
        );
        const key = `${item.id}-${place}`;
        return action || analyticsData ? (
          <CustomPressable
            key={key}
            accessibilityLabel={title || text ? undefined : `Picture ${place + 1}`}
            aria-busy={isItemBusy?.(item)}
            style={cell}
            onPress={onItemPress(item)}
          >
            {content}
          </CustomPressable>
        ) : (
          <View key={key} style={cell}>
            {content}
          </View>
        );
      })}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    // With a cell's own padding that makes an inset of two steps.
    grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SIZE[1.5], marginHorizontal: SIZE[1.25] },
    cell: { paddingHorizontal: SIZE[0.75] },
    picture: { width: '100%', marginBottom: SIZE[0.75], borderRadius: BORDER_RADIUS[1] },
    text: { color: COLOR.TEXT.SECONDARY_TEXT },
  });
