/*
 * Lays the certificates out as a horizontal list under a widget header. The container takes
 * entries through the shape, and the view repeats the checks on its props, as it can also be used
 * directly.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, mappedSizesInNumber } from '@/lumo/src/theme';
import WidgetLayout from '@/widgets/frames/WidgetLayout';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { Certificate, type ICertificate } from './Certificate';
import { certifications } from './shape';

export const CertificationsContainer = behindShape(
  certifications,
  ({ list, ...settings }: WidgetProps<typeof certifications>) => <Certifications {...settings} data={list} />,
);

interface ICertificationsProps extends Pick<Shaped<typeof certifications>, 'header' | 'layout'> {
  /**
   * Left out it counts as true, so that a direct user needs to pass only data.
   */
  shouldShow?: boolean;
  data?: readonly ICertificate[];
}

/** What a product has been tested for, in a row. */
export function Certifications({ shouldShow = true, data, layout, header }: ICertificationsProps) {
  const styles = useThemedStyleSheet(generateStyles, { layout });
  // Covers a missing list and an empty one, so the header never stands alone.
  if (!shouldShow || !data?.length) return null;
  // A certificate without an id gets a key from its position, the third one being certificate-2.
  return (
    <View style={styles.block}>
      <WidgetLayout.Header {...header} />
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        data={data}
        keyExtractor={({ id }, index) => id ?? `certificate-${index}`}
        renderItem={({ item }) => <Certificate {...item} />}
      />
    </View>
  );
}

/**
 * Only a missing margin gets the default: a marginTop of 0 stays 0 and doesn't become 40.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme, { layout }: Pick<ICertificationsProps, 'layout'>) =>
  StyleSheet.create({
    block: {
      gap: SIZE[1],
      marginTop: mappedSizesInNumber(layout?.marginTop ?? 40),
      marginBottom: mappedSizesInNumber(layout?.marginBottom ?? 0),
    },
    row: { gap: SIZE[1], paddingHorizontal: SIZE[2] },
  });
