/*
 * Lists logged entries from top to bottom, each with a title, a note and a strip of photos that
 * scrolls sideways. Texts that are missing or empty leave no gap, as their elements aren't drawn.
 * Styles from an entry's `config` come last in each style array and so override the theme's.
 */
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { DailyLogItem } from './logsRecord';

function DailyLog({ title, heading, description, images, config }: DailyLogItem) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  // Only `null` removes the margin under the entry; an absent or empty `images` keeps it. The
  // photos are keyed by position, so the same address may occur twice in one entry.
  return (
    <View style={[images !== null && styles.entry, config?.containerStyles]}>
      {!!title && (
        <Typography variant="body-base-regular" color={BLACK} style={[styles.title, config?.titleStyles]}>
          {title}
        </Typography>
      )}
      {!!(heading || description) && (
        <View style={[styles.note, config?.noteContainerStyles]}>
          {!!heading && (
            <Typography variant="body-base-bold" color={BLACK} style={config?.noteStyles}>
              {heading}
            </Typography>
          )}
          {!!description && (
            <Typography variant="body-base-regular" color={BLACK} style={config?.descriptionStyles}>
              {description}
            </Typography>
          )}
        </View>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.photos}
        contentContainerStyle={[styles.photoRow, config?.imageContainerStyles]}
      >
        {images?.map((uri, index) => (
          <OptimizedImage
            key={index}
            source={{ uri }}
            viewWidth="SMALL"
            resizeMode="contain"
            style={[styles.photo, config?.bothImageStyles]}
          />
        ))}
      </ScrollView>
    </View>
  );
}

export function DailyLogsList({ logsList }: { logsList: readonly DailyLogItem[] }) {
  const styles = useThemedStyleSheet(generateStyles);
  // The position in the key keeps entries apart that share an `id` or lack one, as in `0
  // undefined` and `1 undefined`. In return, an entry added at the front changes the keys of all
  // that follow.
  return (
    <FlatList
      data={logsList}
      keyExtractor={({ id }, index) => `${index} ${id}`}
      renderItem={({ item }) => <DailyLog {...item} />}
      style={styles.panel}
      contentContainerStyle={styles.entries}
    />
  );
}

/**
 * The negative margin of `photos` cancels the `SIZE[2]` padding of `entries`, so these two must
 * change together. `photoRow` and `photo` then indent the first photo by `SIZE[1]` each.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    panel: { marginTop: SIZE[1] },
    entries: { padding: SIZE[2] },
    entry: { marginBottom: SIZE[3.5] },
    title: { marginBottom: SIZE[2] },
    note: { gap: SIZE[1], marginBottom: SIZE[3] },
    // To the edges of the screen, so that a third photo shows its side.
    photos: { marginHorizontal: -SIZE[2] },
    photoRow: { paddingHorizontal: SIZE[1] },
    photo: { width: SIZE[18], height: SIZE[18], marginHorizontal: SIZE[1] },
  });
