/*
 * Shows entries in a horizontal list, each in a square cell. The data first passes through
 * recordsOf, and only what remains is drawn; with nothing left, the whole strip disappears, margin
 * included.
 */
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { recordsOf } from '../../../utils/serverData';
import { generateStyles } from './ImageAndTextList.styles';
import { type IImageAndTextListItemProps, ImageAndTextListItem } from './ImageAndTextListItem';

/**
 * The id serves as the list key, 0 included. An entry that arrives without one is keyed by its
 * position.
 */
interface IEntry extends IImageAndTextListItemProps {
  id: number | string;
}

export interface IImageAndTextListProps {
  data?: readonly IEntry[];
  /** A step of the theme's sizes. */
  stylesConfig?: { marginTop?: number | string };
  /**
   * Applied after the container's own style, so it wins where both set the same property, the top
   * margin for one.
   */
  otherStylesConfig?: StyleProp<ViewStyle>;
}

/** A strip of small pictures with captions. */
export function ImageAndTextList({ data, stylesConfig, otherStylesConfig }: IImageAndTextListProps) {
  // Stays above the early return, since hooks must run in the same order on every render.
  const styles = useThemedStyleSheet(generateStyles, { stylesConfig });
  // A missing list and a list of nulls both end up empty here, so the code below can read each
  // entry's fields.
  const entries = recordsOf(data);
  if (entries.length === 0) return null;
  return (
    <View style={[styles.container, otherStylesConfig]}>
      <FlatList
        horizontal
        accessible={false}
        showsHorizontalScrollIndicator={false}
        testID="imageAndTextList"
        data={entries}
        keyExtractor={({ id }, index) => String(id ?? index)}
        style={styles.list}
        contentContainerStyle={styles.entries}
        renderItem={({ item }) => (
          <View style={styles.item}>
            <ImageAndTextListItem {...item} />
          </View>
        )}
      />
    </View>
  );
}
