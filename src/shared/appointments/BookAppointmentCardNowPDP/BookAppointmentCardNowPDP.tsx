import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import SwipeRail from '@/lumo/src/components/common/SwipeRail';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape } from '@/widgets/runtime';

import { swipeToBookCard } from './shape';

export const BookAppointmentCardContainer = behindShape(swipeToBookCard, BookAppointmentCardNowPDP);

export interface IBookAppointmentCardPDPProps extends Shaped<typeof swipeToBookCard> {
  actions?: { onBookAppointment?: () => void; onComponentInView?: () => void; onSwipeConsultation?: () => void };
}

const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme,
  { bannerBgColor, category }: IBookAppointmentCardPDPProps,
) =>
  StyleSheet.create({
    card: {
      width: '100%',
      gap: SIZE[2],
      // Room for the tag.
      marginTop: SIZE[2],
      padding: SIZE[2],
      paddingTop: SIZE[3.5],
      backgroundColor: bannerBgColor || (category ? COLOR.CATEGORY(category)[400] : COLOR.PRIMARY[500]),
    },
    row: { flexDirection: 'row' },
    texts: { width: '70%', gap: SIZE[1], paddingRight: SIZE[1] },
    tag: {
      position: 'absolute',
      top: -SIZE[5],
      maxWidth: SIZE[29],
      maxHeight: SIZE[5],
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[1.5],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
    },
    tagText: { color: COLOR.NEUTRALS.BLACK, textAlign: 'center' },
    title: { color: COLOR.NEUTRALS.WHITE },
    subtext: { color: COLOR.NEUTRALS.WHITE, opacity: 0.5 },
    image: { width: '30%', aspectRatio: 1, alignSelf: 'center' },
  });

/** Invites the reader of a product's page to a consultation, which a swipe begins. */
export function BookAppointmentCardNowPDP({ shouldShow = true, actions, ...card }: IBookAppointmentCardPDPProps) {
  const styles = useThemedStyleSheet(generateStyles, { bannerBgColor: card.bannerBgColor, category: card.category });
  if (!shouldShow) return null;

  function onSwiped(): void {
    actions?.onBookAppointment?.();
    actions?.onSwipeConsultation?.();
  }

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          {!!card.label && (
            <View style={styles.tag}>
              <Typography testID={card.label} variant="tag-regular" numberOfLines={2} style={styles.tagText}>
                {card.label}
              </Typography>
            </View>
          )}
          <Typography testID="swipeToBookCardTitle" variant="subheading-bold" style={styles.title}>
            {card.title}
          </Typography>
          <Typography testID="swipeToBookCardSubTitle" variant="body-base-regular" style={styles.subtext}>
            {card.subtext}
          </Typography>
        </View>
        <OptimizedImage
          testID="swipeToBookCardImage"
          source={{ uri: card.bannerImage }}
          viewWidth="HALF"
          resizeMode="contain"
          style={styles.image}
        />
      </View>
      <SwipeRail title={card.CTALabel ?? ''} threshold={card.threshold} onSwiped={onSwiped} />
    </View>
  );
}

BookAppointmentCardNowPDP.context = ['index', 'sectionName'] as const;
BookAppointmentCardNowPDP.actions = ['onBookAppointment', 'onComponentInView', 'onSwipeConsultation'] as const;
