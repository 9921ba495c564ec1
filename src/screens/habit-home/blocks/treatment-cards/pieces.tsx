/*
 * Holds the parts that the treatment cards are put together from: a text, a frame and a top row.
 * CardFrame places an optional heading above the card and makes the card pressable when it is
 * given a handler. TopRow and the cards' own views go inside it as children, with CardText for the
 * wording. Measures that come with the data reach the frame through `containerStyles`; the rest
 * comes from the theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IAppAction } from '@/core/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography, { type ITypographyProps } from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, sizeStep } from '@/lumo/src/theme';

import type { ContainerStyles, PressableCardData } from './shapes';

export interface ICardActions {
  onContainerClick: (containerActions: readonly IAppAction[]) => void;
}

/** A text with simple markup. An empty one takes no room. */
export function CardText({ children, ...look }: Omit<ITypographyProps, 'children'> & { children?: string }) {
  // Returning null, not an empty element, also saves the parent's `gap`: a frame without
  // `widgetHeading` starts directly with its card.
  if (!children) return null;
  return (
    <Typography accessible {...look}>
      <RenderHtml>{children}</RenderHtml>
    </Typography>
  );
}

interface IFrameProps {
  widgetHeading?: string;
  containerStyles?: ContainerStyles;
  /**
   * Without it the card is a plain View that doesn't react to touch.
   */
  onCardPress?: () => void;
  /** Screen readers then reach that button, which does the same as the card. */
  hasButton?: boolean;
  children: ReactNode;
}

/**
 * The heading stands outside the pressable, so a press on it runs nothing. An accessible pressable
 * is one single element to a screen reader and hides what is inside it; `hasButton` therefore
 * turns that off, so the inner button can get focus by itself.
 */
export function CardFrame({ widgetHeading, containerStyles, onCardPress, hasButton = false, children }: IFrameProps) {
  const styles = useThemedStyleSheet(frameStyles, { containerStyles });
  return (
    <View style={styles.place}>
      <CardText variant="subheading-bold" role="heading">
        {widgetHeading}
      </CardText>
      {onCardPress ? (
        <CustomPressable accessible={!hasButton} style={styles.card} onPress={onCardPress}>
          {children}
        </CustomPressable>
      ) : (
        <View style={styles.card}>{children}</View>
      )}
    </View>
  );
}

/**
 * A width in the data gives a centred card, capped at the parent's width: 300 stays 300 where
 * there is room. A missing width, or 0, gives a card that fills the parent less a margin of
 * SIZE[2] on both sides.
 */
function frameStyles(theme: ITheme, { containerStyles = {} }: Pick<IFrameProps, 'containerStyles'>) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = theme.DLS;
  const { width, backgroundColor, marginTop } = containerStyles;
  return StyleSheet.create({
    place: {
      gap: SIZE[2],
      marginTop: sizeStep(theme, marginTop, 3),
      // Not the window's width: the card may stand inside another.
      ...(width ? { width, maxWidth: '100%', alignSelf: 'center' } : { marginHorizontal: SIZE[2] }),
    },
    card: {
      gap: SIZE[1.5],
      padding: SIZE[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor,
    },
  });
}

interface ITopRowProps extends Pick<PressableCardData, 'image' | 'icon'> {
  imageTestID?: string;
  /**
   * Passed on as `viewWidth` only. The icon is laid out at SIZE[3] with either value.
   */
  iconWidth: 'SMALL' | 'HALF';
  children: ReactNode;
}

/**
 * The two pictures have fixed boxes and the children take the width between them, so long texts
 * wrap there and don't push the icon out.
 */
export function TopRow({ image, icon, imageTestID, iconWidth, children }: ITopRowProps) {
  const styles = useThemedStyleSheet(cardStyles);
  return (
    <View style={styles.row}>
      <OptimizedImage source={{ uri: image }} viewWidth="HALF" testID={imageTestID} style={styles.image} />
      <View style={styles.fill}>{children}</View>
      <OptimizedImage source={{ uri: icon }} viewWidth={iconWidth} style={styles.icon} />
    </View>
  );
}

/**
 * Shared by TopRow and by views that draw parts of their own, such as the pill of the milestones
 * card. The pill needs `alignSelf`, since a column would otherwise stretch it across the card.
 */
export const cardStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    fill: { flex: 1 },
    image: { width: SIZE[7], height: SIZE[7] },
    icon: { width: SIZE[3], height: SIZE[3] },
    note: { padding: SIZE[1.5], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.ERROR[100] },
    pill: {
      alignSelf: 'flex-start',
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.TAG.DEFAULT_TAG_BACKGROUND,
    },
  });
