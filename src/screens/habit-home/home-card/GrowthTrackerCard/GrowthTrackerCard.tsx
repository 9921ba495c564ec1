/*
 * Draws a bordered slide with a banner, optional title and text, and a button, and sends two
 * events to the page. The view event goes out from an effect together with the page name; the
 * click event travels with the action fields when the button is pressed. Title, text and button
 * each appear only when their own text is there. Both handlers may be missing, and then nothing is
 * sent.
 */
import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AskedAt } from '@/core/answers';
import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { doesObjectExist } from '@/widgets/actions';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { CardButton } from '../CardButton';
import { growthTrackerCard } from './shape';

/** A slide that leads to one of the habit programme's pages. */
export const GrowthTrackerCard = behindShape(growthTrackerCard, GrowthTrackerCardView);

type Card = Shaped<typeof growthTrackerCard>;

export interface IGrowthCardActions {
  onGrowthCardLoad: (event: string, page: string) => void;
  onGrowthActionClicked: (
    click: Pick<Card, 'action' | 'actionUrl' | 'code' | 'page' | 'newAction'> & { event: string },
  ) => void;
}

export type IGrowthTrackerCardProps = WidgetProps<typeof growthTrackerCard, IGrowthCardActions>;

/**
 * `ctaStylesConfig` replaces the single colours as a whole, not field by field. With only
 * `bgColor: '#112233'` in it and `ctaTextColor: '#000000'` beside it, `textColor` comes back
 * undefined and the view falls back to the theme's white. Without the config, the border takes the
 * background's colour.
 */
const buttonColorsOf = ({ ctaStylesConfig, ctaBGColor, ctaTextColor }: Card) =>
  doesObjectExist(ctaStylesConfig)
    ? ctaStylesConfig
    : { bgColor: ctaBGColor, textColor: ctaTextColor, borderColor: ctaBGColor };

function GrowthTrackerCardView({ actions, analytics, nativeIds, ...card }: IGrowthTrackerCardProps) {
  const { action = '', actionUrl = '', code = '', page = '', newAction } = card;
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  const plain = COLOR.CATEGORY('hair')[400];
  const { bgColor = plain, borderColor = plain, textColor = COLOR.NEUTRALS.WHITE } = buttonColorsOf(card);

  const { GROWTH_CARD_VIEWED: viewedEvent = '', GROWTH_CARD_CLICKED: event = '' } = analytics ?? {};
  // An effect event sees the latest `actions` without being a dependency, so a new `actions`
  // object alone does not report the view again.
  const reportView = useEffectEvent((...view: [string, string]) => actions.onGrowthCardLoad?.(...view));
  const askedAt = use(AskedAt);
  // `askedAt` is not read inside. It is a dependency so that a change of it reports the view
  // again, even with the same event and page.
  useEffect(() => {
    reportView(viewedEvent, page);
  }, [viewedEvent, page, askedAt]);

  return (
    <View nativeID={nativeIds?.card} style={styles.card}>
      <OptimizedImage source={{ uri: card.image }} viewWidth="FULL" resizeMode="contain" style={styles.banner} />
      {card.title && (
        <Typography variant="body-base-bold" numberOfLines={2}>
          {card.title}
        </Typography>
      )}
      {card.subText && (
        <Typography variant="body-base-regular" numberOfLines={4}>
          {card.subText}
        </Typography>
      )}
      {card.ctaButtonText && (
        <CardButton
          label={card.ctaButtonText}
          color={textColor}
          backgroundColor={bgColor}
          nativeId={nativeIds?.cta}
          style={[styles.button, { borderColor }]}
          onPress={() => actions.onGrowthActionClicked?.({ action, actionUrl, code, page, event, newAction })}
        />
      )}
    </View>
  );
}

GrowthTrackerCardView.actions = ['onGrowthCardLoad', 'onGrowthActionClicked'];

/**
 * In a slide stretched taller than its content, `marginTop: 'auto'` on the button takes up the
 * free height and keeps the button at the bottom.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      gap: SIZE[1],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    banner: { width: '100%', height: SIZE[21] },
    button: { alignSelf: 'flex-start', marginTop: 'auto', borderWidth: STROKE[2] },
  });
