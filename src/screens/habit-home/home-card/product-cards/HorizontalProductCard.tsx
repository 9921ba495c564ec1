/*
 * Draws one wide product card: a gradient face with an image beside the title, price and button.
 * Its props go whole to useProductCard, which returns the two press handlers and the button's
 * label, disabled and loading state; colours and layout are settled here. The press areas are
 * nested, so an inner one must take a touch that should not open the product.
 */
import { noop } from 'es-toolkit';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PricingSummary from '@/lumo/src/components/common/PricingSummary';
import Ratings from '@/lumo/src/components/common/Ratings';
import Tag from '@/lumo/src/components/common/Tag';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { CardButton } from '../CardButton';
import { type IActions, useProductCard } from './useProductCard';

/**
 * Equal x values make the colours change from top to bottom only. Start and end fall back
 * separately, so data may give just one of them.
 */
const DOWNWARDS = { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } };

/**
 * The outer pressable covers the whole card but is hidden from assistive technology, because an
 * accessible parent would swallow the title and button inside it. Gradient colours are filled up
 * to two: ['#111111'] becomes that colour twice, and a missing or empty list becomes
 * BACKGROUND[200] twice.
 */
export function HorizontalProductCard(props: IActions) {
  const { card = {}, data = {}, button: look, productCardNativeIds: ids } = props;
  const styles = useThemedStyleSheet(generateStyles, { bgColor: card.bgColor });
  const { BACKGROUND, NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const { button, onCardPress, onButtonPress } = useProductCard(props);
  // A gradient needs two colours.
  const [first = BACKGROUND[200], second = first, ...others] = card.gradient?.colors ?? [];
  // This governs the two places that open the product, the card and its title. The button follows
  // the separate isDisabled that comes from the hook.
  const isOpen = !card.isDisabled;
  return (
    <CustomPressable
      nativeID={ids?.card}
      accessible={false}
      activeOpacity={isOpen ? 0.9 : 1}
      style={styles.card}
      onPress={isOpen ? onCardPress : undefined}
    >
      <LinearGradient
        colors={[first, second, ...others]}
        start={card.gradient?.start ?? DOWNWARDS.start}
        end={card.gradient?.end ?? DOWNWARDS.end}
        style={styles.face}
      >
        {data.expiryTitle && (
          <Typography variant="tag-regular" style={styles.expiry}>
            {data.expiryTitle}
          </Typography>
        )}
        <View style={styles.row}>
          <OptimizedImage source={{ uri: data.image }} viewWidth="HALF" resizeMode="contain" style={styles.image} />
          <View style={styles.details}>
            <View style={styles.topLine}>
              {data.rating && <Ratings {...data.rating} />}
              {data.tag && <Tag {...data.tag} />}
              {data.reviews && !data.tag && (
                <Typography variant="tag-regular">Based on {data.reviews} reviews</Typography>
              )}
            </View>
            {/* Screen readers open the product by its title. */}
            <CustomPressable onPress={isOpen ? onCardPress : undefined}>
              <Typography variant="subheading-regular" color={card.titleColor} numberOfLines={1}>
                {data.title}
              </Typography>
            </CustomPressable>
            <Typography variant="tag-regular" color={card.subTitleColor ?? TEXT.SECONDARY_TEXT} numberOfLines={1}>
              {data.subTitle}
            </Typography>
            {data.pricing && <PricingSummary {...data.pricing} shouldWrap />}
            {button.label !== '' && (
              // A touch on the disabled button would open the product.
              <CustomPressable accessible={false} tabIndex={-1} activeOpacity={1} style={styles.button} onPress={noop}>
                <CardButton
                  {...button}
                  color={look?.textColor ?? NEUTRALS.WHITE}
                  backgroundColor={look?.bgColor ?? PRIMARY[500]}
                  nativeId={ids?.cta}
                  onPress={onButtonPress}
                />
              </CustomPressable>
            )}
          </View>
        </View>
      </LinearGradient>
    </CustomPressable>
  );
}

// These are the names under which useProductCard looks up its actions; keep both in step.
// HorizontalProductCardsList takes over this list and the next as its own.
HorizontalProductCard.actions = ['onCtaClick', 'onCardClick'];
HorizontalProductCard.context = ['isCartUpdating', 'updatingItemId', 'isEndPointCalled'];

/**
 * The growing card, face and row fill the height of their cell, so that in a scrolling row a card
 * with little text is as tall as its neighbours. The hidden overflow clips the gradient to the
 * rounded corners. The details take the width that the image leaves, which lets long titles be cut
 * to one line.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { bgColor }: { bgColor?: string }) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      overflow: 'hidden',
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: bgColor ?? COLOR.BACKGROUND[200],
    },
    face: { flexGrow: 1 },
    expiry: {
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[1.5],
      backgroundColor: COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
    },
    row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], padding: SIZE[1.5] },
    image: { width: SIZE[12], height: SIZE[12], borderRadius: BORDER_RADIUS[1] },
    details: { flex: 1, gap: SIZE[0.5] },
    topLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZE[1] },
    button: { paddingTop: SIZE[0.5] },
  });
