/*
 * Shows the audiences of a product as a horizontal row of cards, each with a round picture that
 * rises above its top edge. The list drops null and empty entries before rendering and passes the
 * page's category to each card. The category then selects the card's background colour in the
 * style generator.
 */
import { isEmptyObject } from 'es-toolkit';
import { FlatList, StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { SlideCell } from '@/lumo/src/components/common/PaginatedSlider/SlideCell';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { ROW_ENDS, softShadow } from '../../cardLooks';

interface IAudience {
  id?: string;
  label?: string;
  image?: string;
}

export interface IWhoIsItForProps {
  data?: readonly (IAudience | null)[];
  dynamicState?: { category?: string };
}

/**
 * The default applies when the category is undefined, which includes a missing dynamicState, so
 * the colour lookup still gets a name.
 */
function WhoIsItForItem({ label, image, category = 'hair' }: IAudience & { category?: string }) {
  const styles = useThemedStyleSheet(generateStyles, { category });
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={styles.picture} />
      <Typography variant="body-base-regular" numberOfLines={2} style={styles.label}>
        {label}
      </Typography>
    </View>
  );
}

export function WhoIsItFor({ data, dynamicState }: IWhoIsItForProps) {
  // Only missing data stops here. An empty list, or one whose entries are all filtered out, still
  // renders a FlatList without cards.
  if (!data) return null;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={ROW_ENDS}
      CellRendererComponent={SlideCell}
      data={data.filter((item): item is IAudience => !!item && !isEmptyObject(item))}
      renderItem={({ item }) => <WhoIsItForItem {...item} category={dynamicState?.category} />}
    />
  );
}

WhoIsItFor.context = ['category'];

/**
 * The picture is absolute and takes no space in the card's layout. It is raised by SIZE[5], and
 * the label's equal top margin keeps the text clear of the part that stays inside.
 */
function generateStyles(theme: ITheme, { category }: { category: string }) {
  const { BORDER_RADIUS, COLOR, SIZE } = theme.DLS;
  return StyleSheet.create({
    card: {
      ...softShadow(theme),
      alignItems: 'center',
      width: SIZE[25],
      // Room for all of the picture and the shadow: a scrolling row cuts off what sticks out of it.
      marginTop: SIZE[5],
      marginBottom: SIZE[1],
      marginHorizontal: SIZE[0.5],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.CATEGORY(category)[400],
    },
    picture: { position: 'absolute', top: -SIZE[5], width: SIZE[10], height: SIZE[10], borderRadius: SIZE[5] },
    label: { marginTop: SIZE[5], textAlign: 'center', color: COLOR.NEUTRALS.WHITE },
  });
}
