import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Tag from '@/lumo/src/components/common/Tag';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { speakToExpertCard } from './shape';

/** A slide that invites to a consultation with one expert. */
export const SpeakToExpertCard = behindShape(speakToExpertCard, SpeakToExpertCardView);

export type ISpeakToExpertCardProps = WidgetProps<
  typeof speakToExpertCard,
  { speakToExpertCta: (source: string, doctorId?: string | number) => void }
>;

function SpeakToExpertCardView({
  image,
  tag,
  title,
  tagImage,
  ctaButtonText,
  actions,
  ...card
}: ISpeakToExpertCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { TAG } = useTheme().DLS.COLOR;
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: image }} viewWidth="HALF" resizeMode="contain" style={styles.image} />
      {tag && (
        <View style={styles.tag}>
          <Tag label={tag} textColor={TAG.HIGHLIGHTED_TAG_TEXT} backgroundColor={TAG.HIGHLIGHTED_TAG_BACKGROUND} />
        </View>
      )}
      {title && <Typography variant="subheading-bold">{title}</Typography>}
      {ctaButtonText !== '' && (
        <Button
          label={ctaButtonText}
          onClick={() => actions.speakToExpertCta?.(card.actionTriggredFrom, card.doctorId)}
        />
      )}
      <OptimizedImage source={{ uri: tagImage }} viewWidth="HALF" resizeMode="contain" style={styles.badge} />
    </View>
  );
}

SpeakToExpertCardView.actions = ['speakToExpertCta'];

function Button({ label, onClick }: { label: string; onClick: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CustomPressable style={styles.button} onPress={onClick}>
      <Typography variant="cta-label-sm" style={styles.label}>
        {label}
      </Typography>
    </CustomPressable>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    // A slider cuts off what stands out of its row: the margins are the room for badge and shadow.
    card: {
      flexGrow: 1,
      gap: SIZE[1],
      marginTop: SIZE[2],
      marginBottom: SIZE[1],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
      boxShadow: `0 2px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.2)}`,
    },
    image: { width: '100%', aspectRatio: 1, borderRadius: BORDER_RADIUS[1] },
    tag: { alignItems: 'flex-start' },
    badge: { position: 'absolute', top: -SIZE[2], left: SIZE[1], width: SIZE[4], height: SIZE[4] },
    button: {
      justifyContent: 'center',
      minHeight: SIZE[5],
      marginTop: 'auto',
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    label: { textAlign: 'center', color: COLOR.NEUTRALS.WHITE },
  });
