import { PanResponder, ScrollView, StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { Badge } from './Badge';
import { DiagnosisCard } from './DiagnosisCard';
import type { diagnosisCards } from './shapes';

interface Props extends Pick<Shaped<typeof diagnosisCards>, 'cards' | 'modalData'> {
  visible: boolean;
  onClose: () => void;
}

const SHARE_OF_WINDOW = 0.75;
/** How far down a finger must go to close the sheet. */
const SWIPE = 40;

/** All the findings, one under the other. */
export function DiagnosisCardsSheet({ cards, modalData = {}, visible, onClose }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  const { title, badge, image, header } = modalData;
  const swipeDown = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease(_, { dy }) {
      if (dy > SWIPE) onClose();
    },
  });
  return (
    <BaseBottomSheet
      visible={visible}
      containerStyle={styles.sheet}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
    >
      <View style={styles.header} testID="diagnosisCardsSheetHeader" {...swipeDown.panHandlers}>
        <View style={styles.texts}>
          {!!title && (
            <View style={styles.title}>
              <Typography variant="subheading-bold">{title}</Typography>
              <Badge badge={badge} />
            </View>
          )}
          {!!header?.lineOne && (
            <Typography variant="tag-regular" style={styles.secondary}>
              {header.lineOne}
            </Typography>
          )}
          {!!header?.lineTwo && (
            <Typography variant="heading-sm-bold" style={styles.brand}>
              {header.lineTwo}
            </Typography>
          )}
          {!!header?.lineThree && (
            <Typography variant="tag-regular" style={styles.secondary}>
              {header.lineThree}
            </Typography>
          )}
        </View>
        <OptimizedImage source={{ uri: image }} viewWidth="THIRD" pointerEvents="none" style={styles.picture} />
      </View>
      <ScrollView contentContainerStyle={styles.cards}>
        {cards.map((card, position) => (
          <DiagnosisCard key={card.id ?? position} {...card} />
        ))}
      </ScrollView>
    </BaseBottomSheet>
  );
}

const generateStyles = ({ DIMENSION, DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    sheet: { height: DIMENSION.window.height * SHARE_OF_WINDOW },
    // It reaches up over the sheet's dash, which is where a finger takes hold.
    header: {
      flexDirection: 'row',
      gap: SIZE[1],
      marginTop: -SIZE[1.5],
      padding: SIZE[2],
      paddingTop: SIZE[3],
      userSelect: 'none',
    },
    texts: { flex: 1, gap: SIZE[0.25] },
    title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZE[1], marginBottom: SIZE[1] },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    brand: { color: COLOR.TEXT.BRAND_TEXT },
    picture: { width: SIZE[15], height: SIZE[15], borderRadius: BORDER_RADIUS[1] },
    cards: { alignItems: 'center', gap: SIZE[2], paddingBottom: SIZE[2] },
  });
