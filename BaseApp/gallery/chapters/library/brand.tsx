/*
 * Shows the look of the current brand: its logo, text styles, colours and some of its texts.
 * Sizes, fonts and colours are read from the theme while rendering, so the samples follow the
 * theme that is in force. The components share one style generator, and Colours and Categories
 * both draw their rows with Scale. The wording comes from CONSTANTS instead of the theme.
 */
import { StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { CONSTANTS } from '@/config/texts';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type IColorScale, type ITheme, type TypographyVariant, useTheme } from '@/lumo/src/theme';

import type { IChapter } from '../../types';

/**
 * Handed to useThemedStyleSheet as a function, because the theme is known only inside a component.
 * Defined out here, it stays the same function between renders. overflow: 'hidden' clips the
 * square swatches to the rounded corners, and flex: 1 on the label moves what follows to the end
 * of the row.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    logo: { width: SIZE[25], height: SIZE[7] },
    rows: { gap: SIZE[1] },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    label: { flex: 1 },
    swatches: { flexDirection: 'row', borderRadius: BORDER_RADIUS[0.5], overflow: 'hidden' },
    swatch: { width: SIZE[4], height: SIZE[4] },
    framed: { borderWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
  });

/**
 * "contain" fits the whole logo into the box and keeps its proportions, whatever shape a brand's
 * logo has.
 */
function Logo() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <OptimizedImage source={{ uri: imageUrl('logo') }} viewWidth="THIRD" resizeMode="contain" style={styles.logo} />
  );
}

function TypeScale() {
  const styles = useThemedStyleSheet(generateStyles);
  // Read from the theme, so a new variant appears here without a change. The size comes from the
  // same entry: a fontSize of 16 reads "Care 16".
  const variants = Object.entries(useTheme().DLS.TYPOGRAPHY.VARIANTS);
  return (
    <View style={styles.rows}>
      {variants.map(([variant, { fontSize }]) => (
        <View key={variant} style={styles.row}>
          <Typography variant="tag-regular" style={styles.label}>
            {variant}
          </Typography>
          <Typography variant={variant}>Care {fontSize}</Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * The shades are listed by hand to run from 500 down to 100; the keys of an object that look like
 * whole numbers would come in ascending order.
 */
function Scale({ name, scale }: { name: string; scale: IColorScale }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.row}>
      <Typography variant="body-base-regular" style={styles.label}>
        {name}
      </Typography>
      <View style={[styles.swatches, styles.framed]}>
        {([500, 400, 300, 200, 100] as const).map((shade) => (
          <View key={shade} style={[styles.swatch, { backgroundColor: scale[shade] }]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The groups are named one by one because COLOR also holds things that aren't scales, such as
 * DIVIDERS and the CATEGORY function.
 */
function Colours() {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  return (
    <View style={styles.rows}>
      {(['PRIMARY', 'SECONDARY', 'SUCCESS', 'WARNING', 'ERROR', 'BACKGROUND'] as const).map((group) => (
        <Scale key={group} name={group.toLowerCase()} scale={COLOR[group]} />
      ))}
    </View>
  );
}

/**
 * Plain strings, so the compiler doesn't catch a misspelt category. Each also serves as a React
 * key and must be unique.
 */
const CATEGORIES = ['hair', 'skin', 'nutrition', 'hygiene', 'sleep', 'pcos', 'oral-care'];

function Categories() {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  return (
    <View style={styles.rows}>
      {CATEGORIES.map((category) => (
        <Scale key={category} name={category} scale={COLOR.CATEGORY(category)} />
      ))}
    </View>
  );
}

/**
 * Pairs a text style with the key of a text. The type ties the key to CONSTANTS, so removing or
 * renaming a text there fails to compile here. The key is the React key as well: a style may
 * repeat, a text may not.
 */
const TEXTS: readonly [TypographyVariant, keyof typeof CONSTANTS][] = [
  ['heading-sm-bold', 'EMPTY_CART_TITLE'],
  ['body-base-regular', 'EMPTY_CART_TEXT'],
  ['cta-label-lg', 'EMPTY_CART_CTA_LABEL'],
  ['tag-regular', 'PRODUCT_MRP_DISCLAIMER_TEXT'],
];

function Texts() {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.rows}>
      {TEXTS.map(([variant, key]) => (
        <Typography key={key} variant={variant}>
          {CONSTANTS[key]}
        </Typography>
      ))}
    </View>
  );
}

export const brand: IChapter = {
  title: 'Brand',
  samples: [
    { title: 'Logo', Component: Logo },
    { title: 'Text styles', Component: TypeScale },
    { title: 'Colours', Component: Colours },
    { title: 'Category colours', Component: Categories },
    { title: 'Texts', Component: Texts },
  ],
};
