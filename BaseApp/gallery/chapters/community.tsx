/*
 * Shows the core layout frame and the core icon set as gallery samples. The layouts come from a
 * small table of props, and the icons are read from the module's own exports, so that part follows
 * the library without edits here.
 */
import { View } from 'react-native';

import { toast } from '@/core/toast';
import Typography from '@/lumo/src/components/common/Typography';
import AppLayout, { type IAppLayoutProps } from '@/lumo/src/components/core/AppLayout';
import * as icons from '@/lumo/src/components/core/icons';
import { useTheme } from '@/lumo/src/theme';

import { Row } from '../Row';
import type { IChapter } from '../types';

/**
 * One short title, and one long title together with a back button, which leaves the text less
 * room. Titles must stay unique because they serve as React keys.
 */
const FRAMES: readonly IAppLayoutProps[] = [
  { title: 'Doctors' },
  { title: 'A title that is too long for the header of a small phone', showBackButton: true },
];

/**
 * Returns an array rather than a single element, which is why each frame carries its own key.
 */
function Frames() {
  const { SIZE } = useTheme().DLS;
  return FRAMES.map((frame) => (
    <View key={frame.title} style={{ height: SIZE[13] }}>
      <AppLayout {...frame} onBackPress={() => toast('success', 'One screen back')}>
        <Typography variant="body-base-regular" style={{ margin: SIZE[2] }}>
          What the screen shows
        </Typography>
      </AppLayout>
    </View>
  ));
}

/**
 * Every runtime export of the icons module is rendered, so a helper or constant exported there
 * would be treated as a component and break this sample. Two icons are repeated with a fill to
 * show their filled form.
 */
function Icons() {
  const brand = useTheme().DLS.COLOR.PRIMARY[500];
  return (
    <Row>
      {Object.entries(icons).map(([name, Icon]) => (
        <Icon key={name} size={24} />
      ))}
      <icons.ThumbsUpIcon size={24} color={brand} fill={brand} />
      <icons.BookmarkIcon size={24} color={brand} fill={brand} />
    </Row>
  );
}

export const community: IChapter = {
  title: 'Community',
  samples: [
    { title: 'AppLayout', Component: Frames },
    { title: 'Icons of the core library', Component: Icons },
  ],
};
