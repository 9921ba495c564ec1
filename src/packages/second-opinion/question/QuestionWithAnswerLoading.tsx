/*
 * Draws the placeholder for a question with its answer while neither is there yet: a heading row,
 * a text block, a row of controls, then pairs of a thin line and a tall block. Screen readers get
 * the whole as one progress bar, not as a pile of empty boxes.
 */
import { range } from 'es-toolkit';
import { Fragment } from 'react';
import { View } from 'react-native';

import Shimmer from '@/lumo/src/components/core/Shimmer';
import { useTheme } from '@/lumo/src/theme';

/**
 * The widths in a row stay below 100%, and the rest becomes the gaps: 10% and 85% leave one of 5%,
 * while 15%, 15% and 60% leave 10%, split into two of 5%.
 */
const ROW = { flexDirection: 'row', justifyContent: 'space-between' } as const;
/**
 * A fixed height, unlike the others, which follow the theme.
 */
const LINE = 5;

export function QuestionWithAnswerLoading() {
  const { SIZE } = useTheme().DLS;
  return (
    <View accessible role="progressbar" aria-label="Loading question" style={{ gap: SIZE[1.5], padding: SIZE[2] }}>
      <View style={ROW}>
        <Shimmer width="10%" height={SIZE[5]} />
        <Shimmer width="85%" height={SIZE[5]} />
      </View>
      <Shimmer height={SIZE[12.5]} />
      <View style={ROW}>
        <Shimmer width="15%" height={SIZE[6.25]} />
        <Shimmer width="15%" height={SIZE[6.25]} />
        <Shimmer width="60%" height={SIZE[6.25]} />
      </View>
      {range(4).map((block) => (
        <Fragment key={block}>
          <Shimmer height={LINE} />
          <Shimmer height={SIZE[17.5]} />
        </Fragment>
      ))}
      <Shimmer height={LINE} />
    </View>
  );
}
