import { ActivityIndicator, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, mappedSizesInNumber, useTheme } from '@/lumo/src/theme';

import type { Activity } from './shape';

export const CARD_WIDTH = 140;
const PICTURE_HEIGHT = 130;

interface IActivityCardProps extends Activity {
  isLoading?: boolean;
  isDone?: boolean;
  onCtaClick: () => void;
}

export function ActivityCard({
  tag,
  description,
  cta,
  itemStylesConfig: own,
  isLoading,
  isDone,
  ...card
}: IActivityCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, TAG } = useTheme().DLS.COLOR;
  const label = isDone ? cta?.successText : cta?.label;
  return (
    <View style={[styles.card, own?.container]}>
      <OptimizedImage
        source={{ uri: card.image }}
        viewWidth="HALF"
        resizeMode="cover"
        style={[styles.picture, own?.imageStyles]}
      />
      {!!tag?.label && (
        <View style={[styles.badge, { backgroundColor: tag.bgColor ?? TAG.HIGHLIGHTED_TAG_BACKGROUND }]}>
          <Typography variant="x-small" color={tag.labelColor ?? NEUTRALS.BLACK}>
            {tag.label}
          </Typography>
        </View>
      )}
      <View style={styles.body}>
        <Typography variant="body-base-bold">
          <RenderHtml>{card.title}</RenderHtml>
        </Typography>
        {!!description && (
          <Typography variant="tag-regular">
            <RenderHtml>{description}</RenderHtml>
          </Typography>
        )}
        {card.data?.map(({ id, key, value = '-' }, place) => (
          <View key={`${place} ${id}`} style={styles.fact}>
            <Typography variant="tag-regular">{key}</Typography>
            <Typography variant="tag-regular" style={styles.value}>
              {value}
            </Typography>
          </View>
        ))}
      </View>
      {!!label && (
        <CustomPressable
          accessibilityLabel={label}
          aria-busy={isLoading}
          disabled={isDone || isLoading || cta?.isEnabled === false}
          style={styles.cta}
          onPress={() => card.onCtaClick()}
        >
          {isLoading ? (
            <ActivityIndicator color={NEUTRALS.WHITE} />
          ) : (
            <Typography variant="cta-label-sm" color={NEUTRALS.WHITE} style={styles.label}>
              {label}
            </Typography>
          )}
        </CustomPressable>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      width: mappedSizesInNumber(CARD_WIDTH),
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.PRIMARY[500],
      overflow: 'hidden',
    },
    picture: { width: '100%', height: mappedSizesInNumber(PICTURE_HEIGHT) },
    badge: {
      position: 'absolute',
      top: 0,
      right: 0,
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.25],
      borderBottomLeftRadius: BORDER_RADIUS[1],
    },
    body: { flexGrow: 1, gap: SIZE[0.5], padding: SIZE[1] },
    fact: { flexDirection: 'row', gap: SIZE[1] },
    value: { flex: 1, textAlign: 'right' },
    cta: { justifyContent: 'center', minHeight: SIZE[5.5], padding: SIZE[1], backgroundColor: COLOR.PRIMARY[500] },
    label: { textAlign: 'center' },
  });
