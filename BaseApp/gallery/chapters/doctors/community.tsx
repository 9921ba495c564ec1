/*
 * Shows layout frames, avatars, icons and a tile grid as gallery samples. The frames come from a
 * table of props, and the icon sample walks the module's exports, so it follows that module by
 * itself. The grid sample mixes items of different widths and contents to show how one layout
 * handles them. Presses that have a handler here end in a toast.
 */
import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { toast } from '@/core/toast';
import { HybridLayout, type IHybridItem } from '@/lumo/src/components/common/HybridLayout';
import Typography from '@/lumo/src/components/common/Typography';
import AppLayout, { type IAppLayoutProps } from '@/lumo/src/components/core/AppLayout';
import Avatar from '@/lumo/src/components/core/Avatar';
import * as icons from '@/lumo/src/components/core/icons';
import { useTheme } from '@/lumo/src/theme';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * A plain title and an overlong one with a back button, the tighter case for the header. The title
 * is also the React key, so no two entries may share one.
 */
const FRAMES: readonly IAppLayoutProps[] = [
  { title: 'Doctors' },
  { title: 'A title that is too long for the header of a small phone', showBackButton: true },
];

/**
 * The box height comes from the theme, which keeps each layout to a strip instead of letting it
 * take a whole screen. The back handler is passed to both frames, though just the second asks for
 * the button.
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
 * Loops over all runtime exports of the icons module, so each of them has to be a component that
 * accepts a size. The last two icons appear again with a brand fill, since the loop draws them
 * without one.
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

/**
 * Three columns receive spans of 2, none given, and 5. The last asks for more columns than exist,
 * to show how the grid treats an oversized item, and it has no image. Just the first item carries
 * an action.
 */
function Tiles() {
  const image = imageUrl('doctor');
  const items = [
    { image, title: 'Two columns', text: 'This one can be pressed', span: 2, aspectRatio: 2.1, action: 'APP_NAV' },
    { image, title: 'One column', aspectRatio: 1 },
    {
      title: 'The whole row, without a picture',
      text: 'It asks for more columns than there are',
      span: 5,
      aspectRatio: 1,
    },
  ];
  // Called with an item, it returns the press handler for that item, so the toast can name the
  // tile's title.
  const onItemPress = (item: IHybridItem) => () => toast('success', item.title);
  return <HybridLayout widgetData={{ columns: 3, items, onItemPress }} />;
}

/**
 * Covers a name without a picture at the default size, one at size 32, and one with a picture at
 * size 72.
 */
const Avatars = () => (
  <Row>
    <Avatar text="Dr. Ananya Rao" />
    <Avatar text="Meera" size={32} />
    <Avatar text="Dr. Vikram Sethi" image={imageUrl('doctor')} size={72} />
  </Row>
);

export const community: IChapter = {
  title: 'Community',
  samples: [
    { title: 'AppLayout', Component: Frames },
    { title: 'Avatar', Component: Avatars },
    { title: 'Icons of the core library', Component: Icons },
    { title: 'HybridLayout', Component: Tiles },
  ],
};
