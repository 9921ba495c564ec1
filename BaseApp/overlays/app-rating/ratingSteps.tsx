/*
 * Draws the content of the two rating steps: a question with a row of votes, and the follow-up to
 * the chosen one. Both are built from data of the back end in which nearly everything may be
 * missing, so a gap leaves a part out or empty and doesn't stop the rest. Neither keeps state;
 * presses go up to the parent, which picks the step to draw.
 */
import { StyleSheet, View } from 'react-native';

import type { IRatingModalData } from '@/actions/rating';
import Button from '@/lumo/src/components/common/Button';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/**
 * A press hands over the key and not the visible text, since the key selects the follow-up. The
 * place in the list serves as React key, so two votes with the same key don't collide. An empty
 * subText falls through to the key for screen readers: without a text, “meh” is read out as “meh”.
 * Without ctaData the row stays empty under the title.
 */
export function Votes({ step, onVote }: { step: IRatingModalData['stepOne']; onVote: (key: string) => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      <Typography role="heading" variant="subheading-bold" style={styles.centred}>
        {step?.title ?? 'How’s your app experience?'}
      </Typography>
      <View style={styles.votes}>
        {step?.ctaData?.map(({ key, iconURL, subText }, place) => (
          <CustomPressable
            key={place}
            accessibilityLabel={subText || key}
            style={styles.vote}
            onPress={() => onVote(key)}
          >
            <OptimizedImage source={{ uri: iconURL }} viewWidth="SMALL" resizeMode="contain" style={styles.voteIcon} />
            <Typography variant="body-base-regular" numberOfLines={2} style={styles.centred}>
              {subText}
            </Typography>
          </CustomPressable>
        ))}
      </View>
    </>
  );
}

interface IFollowUpProps {
  /**
   * The entry for one vote. Undefined when the back end sent none for the key that was pressed.
   */
  step?: NonNullable<IRatingModalData['stepTwo']>[string];
  onPress: () => void;
}

/**
 * The default of an empty object lets a vote without a follow-up still get its button, so that the
 * customer can go on. The stars are left out without ratings, while the box for the description is
 * drawn even when it has no lines.
 */
export function FollowUp({ step = {}, onPress }: IFollowUpProps) {
  const { iconURL, title, ratings, description, ctaData } = step;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      <OptimizedImage source={{ uri: iconURL }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
      <Typography role="heading" variant="heading-sm-bold" style={styles.centred}>
        {title}
      </Typography>
      {ratings && (
        <View style={styles.stars}>
          {ratings.map((uri, place) => (
            <OptimizedImage key={place} source={{ uri }} viewWidth="SMALL" resizeMode="contain" style={styles.star} />
          ))}
        </View>
      )}
      <View>
        {description?.map((line, place) => (
          <Typography key={place} variant="body-base-regular" style={styles.line}>
            {line}
          </Typography>
        ))}
      </View>
      <Button fullWidth textVariant="cta-label-lg" onPress={onPress}>
        {ctaData?.label}
      </Button>
    </>
  );
}

/**
 * With flex 1 the votes share the row equally, however long their texts are.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    centred: { textAlign: 'center' },
    votes: { flexDirection: 'row', gap: SIZE[1.5] },
    vote: {
      flex: 1,
      alignItems: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[0.5],
      paddingVertical: SIZE[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
    },
    voteIcon: { width: SIZE[6], height: SIZE[6] },
    icon: { alignSelf: 'center', width: SIZE[8], height: SIZE[8] },
    stars: { flexDirection: 'row', justifyContent: 'space-evenly' },
    star: { width: SIZE[4], height: SIZE[4] },
    line: { textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
  });
