/*
 * Lays out the top of a coach's card: the coach's picture, up to three lines of text beside it,
 * and a badge in the corner. The badge and the small status picture are positioned absolutely, so
 * they lie over the rest and never push the texts aside.
 */
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

import { RenderImage } from './RenderImage';
import { RenderText } from './RenderText';

export interface ICoachHeader {
  image?: string;
  status?: string;
  title?: string;
  subTitle?: string;
  /** A badge, and a small picture on the coach's own. */
  cardStatus?: { image?: string; text?: string; color?: string; bgColor?: string } | null;
}

/**
 * A `cardStatus` without `text` still has something in its badge, because `??` puts in a single
 * space that `RenderText` takes for a text. An empty `text` is not replaced, and nothing is drawn
 * inside the badge.
 */
export function Header({ image, status, title, subTitle, cardStatus }: ICoachHeader) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.header}>
      <View>
        <RenderImage image={image} styles={styles.picture} />
        <RenderImage image={cardStatus?.image} viewWidth="SMALL" styles={styles.statusPicture} />
      </View>
      <View style={styles.texts}>
        <RenderText text={status} styles={styles.text} />
        <RenderText text={title} variant="subheading-bold" styles={styles.text} />
        <RenderText text={subTitle} styles={styles.text} />
      </View>
      {cardStatus && (
        <View style={[styles.badge, { backgroundColor: textOf(cardStatus.bgColor) }]}>
          <RenderText text={cardStatus.text ?? ' '} variant="x-small" styles={{ color: textOf(cardStatus.color) }} />
        </View>
      )}
    </View>
  );
}

/**
 * The negative offsets move `statusPicture` by `SIZE[0.5]` beyond the top left corner of the
 * picture, whereas `badge` is placed against the whole header.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    header: { flexDirection: 'row', margin: SIZE[1] },
    picture: { width: SIZE[9], height: SIZE[9], marginEnd: SIZE[1] },
    statusPicture: { position: 'absolute', top: -SIZE[0.5], left: -SIZE[0.5], width: SIZE[2], height: SIZE[2] },
    texts: { flex: 1, justifyContent: 'center' },
    text: { marginTop: SIZE[0.25] },
    badge: {
      position: 'absolute',
      top: 0,
      right: 0,
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[2],
    },
  });
