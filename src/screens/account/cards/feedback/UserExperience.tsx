import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { FeedbackSuccess } from './FeedbackSuccess';
import { SubmitExperience } from './SubmitExperience';

export interface IUserExperienceProps {
  title?: string;
  /** The `id` is the label, too. `color` is "#rrggbb". */
  ratings?: readonly { id?: string; image?: string; color?: string }[];
  /** Gets the chosen rating, and later what the customer wrote. */
  actions?: { onRatingClick?: (ratingOrFeedback: string) => void };
}

const TWO_THIRDS_OPAQUE = 'AA';

/** Asks for a rating, then for a few words, and says thanks. */
export function UserExperience({ title, ratings = [], actions }: IUserExperienceProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const [openModal, setOpenModal] = useState(false);
  const [successfeedback, setSuccessfeedback] = useState(false);

  function choose(id: string) {
    if (openModal) return;
    actions?.onRatingClick?.(id);
    setOpenModal(true);
  }

  return (
    <View style={styles.block}>
      <Typography variant="heading-sm-bold" style={styles.title}>
        {title}
      </Typography>
      <View style={styles.choices}>
        {ratings.map(({ id, image, color = PRIMARY[500] }) =>
          id ? (
            <CustomPressable key={id} style={styles.choice} onPress={() => choose(id)}>
              <OptimizedImage source={{ uri: image }} viewWidth="HALF" resizeMode="contain" style={styles.image} />
              <View style={[styles.button, { borderColor: color + TWO_THIRDS_OPAQUE }]}>
                <Typography variant="tag-bold" color={color} style={styles.label}>
                  {id}
                </Typography>
              </View>
            </CustomPressable>
          ) : null,
        )}
      </View>
      {openModal && (
        <SubmitExperience
          actions={{ onSubmitClick: actions?.onRatingClick }}
          setOpenModal={setOpenModal}
          setSuccessfeedback={setSuccessfeedback}
        />
      )}
      {successfeedback && <FeedbackSuccess setSuccessfeedback={setSuccessfeedback} />}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    block: { gap: SIZE[2], paddingVertical: SIZE[2] },
    title: { textAlign: 'center', color: COLOR.NEUTRALS.BLACK },
    choices: { flexDirection: 'row', justifyContent: 'center' },
    // More than four share the row.
    choice: { flexShrink: 1, alignItems: 'center', justifyContent: 'flex-end', gap: SIZE[1], width: '23%' },
    image: { width: SIZE[6], height: SIZE[6] },
    button: {
      justifyContent: 'center',
      width: '85%',
      minHeight: SIZE[4],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
    },
    label: { textAlign: 'center' },
  });
