/*
 * Draws a coloured card with white text, a picture of the coach in the corner and a button that
 * starts the chat. A press hands the phone number and the message to `onTalkToWellnessCoach`;
 * opening the chat is left to that handler. Without data the card is not drawn.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { doesObjectExist } from '@/widgets/actions';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { CardButton } from '../CardButton';
import { habitWellnessCoach } from './shape';

/** Invites to a chat with a coach. */
export const HabitWellnessCoach = behindShape(habitWellnessCoach, HabitWellnessCoachView);

export type IHabitWellnessCoachProps = WidgetProps<
  typeof habitWellnessCoach,
  { onTalkToWellnessCoach: (chat: { phoneNumber: string; whatsappMessage: string }) => unknown }
>;

function HabitWellnessCoachView({ data, actions }: IHabitWellnessCoachProps) {
  // Reads `data` with `?.` because the hooks have to run before the check that returns null.
  const styles = useThemedStyleSheet(generateStyles, { bgColor: data?.bgColor });
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  if (!doesObjectExist(data)) return null;
  // The defaults stand in only for undefined, so the handler gets two strings even when the data
  // has neither.
  const { phoneNumber = '', whatsappMessage = "Hey, Let's chat about Zorvan" } = data;
  return (
    <View nativeID={data.nativeID} style={styles.card}>
      <OptimizedImage source={{ uri: data.doctorImage }} viewWidth="HALF" resizeMode="contain" style={styles.coach} />
      <View style={styles.line}>
        <Typography variant="subheading-bold" color={WHITE}>
          {data.title}
        </Typography>
        <Typography variant="heading-md-bold" color={WHITE}>
          {data.subTitle}
        </Typography>
      </View>
      <Typography variant="subheading-light" color={WHITE}>
        {data.subtext}
      </Typography>
      <WellnessButton
        label={data.ctaButtonText}
        onPress={() => actions.onTalkToWellnessCoach?.({ phoneNumber, whatsappMessage })}
      />
    </View>
  );
}

HabitWellnessCoachView.actions = ['onTalkToWellnessCoach'];

/**
 * Spreads `button` first, so the colours and style set here hold. `flex-start` keeps the button
 * from stretching across the card.
 */
function WellnessButton(button: { label?: string; onPress: () => void }) {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <CardButton
      {...button}
      color={COLOR.TEXT.BRAND_TEXT}
      backgroundColor={COLOR.BACKGROUND[100]}
      style={{ alignSelf: 'flex-start', marginTop: SIZE[1] }}
    />
  );
}

/**
 * The sizes of `card` and `coach` belong together. The right padding equals the picture's width,
 * `SIZE[14]`, which keeps the text clear of it, and the minimum height equals its height,
 * `SIZE[17]`, so it fits even beside little text. Change them in pairs. `overflow: 'hidden'` cuts
 * the picture along the rounded corners.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { bgColor }: { bgColor?: string }) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      width: SIZE[43],
      maxWidth: '100%',
      minHeight: SIZE[17],
      gap: SIZE[0.5],
      marginVertical: SIZE[2],
      padding: SIZE[2],
      paddingRight: SIZE[14],
      overflow: 'hidden',
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: bgColor ?? COLOR.PRIMARY[400],
    },
    coach: { position: 'absolute', right: 0, bottom: 0, width: SIZE[14], height: SIZE[17] },
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: SIZE[0.5] },
  });
