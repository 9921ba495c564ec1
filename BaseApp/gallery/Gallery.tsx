import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { CHAPTERS } from './chapters';
import { generateStyles } from './Gallery.styles';
import type { IChapter } from './types';

/** Shows every view of the component library in its variants, for the brand in force. */
export function Gallery() {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  const [title, setTitle] = useState('');
  const open = CHAPTERS.find((chapter) => chapter.title === title) ?? CHAPTERS[0]!;

  return (
    <View style={styles.screen}>
      <ScrollView horizontal role="tablist" style={styles.chapters} contentContainerStyle={styles.chapterList}>
        {CHAPTERS.map((chapter) => (
          <Pressable
            key={chapter.title}
            role="tab"
            aria-selected={chapter === open}
            style={styles.chapter}
            onPress={() => setTitle(chapter.title)}
          >
            <Typography
              variant={chapter === open ? 'subheading-bold' : 'subheading-regular'}
              color={chapter === open ? COLOR.NEUTRALS.WHITE : COLOR.PRIMARY[200]}
            >
              {chapter.title}
            </Typography>
          </Pressable>
        ))}
      </ScrollView>
      {open.Page ? <open.Page /> : <Samples key={open.title} samples={open.samples} />}
    </View>
  );
}

function Samples({ samples }: Pick<IChapter, 'samples'>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  return (
    <ScrollView contentContainerStyle={styles.samples}>
      {samples.map(({ title, Component }) => (
        <View key={title} style={styles.sample}>
          <Typography variant="tag-bold" color={COLOR.TEXT.SECONDARY_TEXT}>
            {title}
          </Typography>
          <Component />
        </View>
      ))}
    </ScrollView>
  );
}
