/*
 * Shows a referral offer on the brand's primary colour: texts beside a picture, an accordion with
 * the explanation, and a wide button. Missing texts get their defaults in the parameter list,
 * while empty ones count as given. The component keeps no state of its own, and a tap on the
 * button hands the card's id to the caller's action.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { Accordion } from '@/shared/checkout/Accordion';

import { WideButton } from '../WideButton';

/** An empty text hides its element. */
export interface IReferAndEarnCardProps {
  /**
   * Goes back to the action on a tap, as the empty string when it was absent.
   */
  id?: string;
  /**
   * Undefined brings the default "Free Consultation Unlocked!", whereas "" overrides it and
   * removes the line.
   */
  title?: string;
  subtitle?: string;
  image?: string;
  /** The code follows it without a blank. */
  referralText?: string;
  /**
   * A wanted blank belongs at the end of the text before it: "Code: " and "AB12" read "Code:
   * AB12".
   */
  referralCode?: string;
  accordionTitle?: string;
  howItWorks?: readonly string[];
  /**
   * An empty text takes the button away, and with it the card's one call of onButtonClick.
   */
  buttonText?: string;
  /**
   * Both the object and the callback may be absent; a tap then does nothing.
   */
  actions?: { onButtonClick?: (id: string) => void };
}

/** Stands out on the primary colour of every brand. */
const YELLOW = '#FFED6C';

export function ReferAndEarnCard({
  id = '',
  title = 'Free Consultation Unlocked!',
  subtitle = 'Get expert advice on your regimen',
  image,
  referralText = 'Use Referral Code:',
  referralCode = 'Invite Now',
  accordionTitle = 'How it Works?',
  howItWorks,
  buttonText = 'Book Appointment',
  actions,
}: IReferAndEarnCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, SUCCESS } = useTheme().DLS.COLOR;
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.texts}>
          {!!title && (
            <Typography variant="heading-md-bold" color={NEUTRALS.WHITE}>
              {title}
            </Typography>
          )}
          {!!subtitle && (
            <Typography variant="tag-regular" color={NEUTRALS.WHITE}>
              {subtitle}
            </Typography>
          )}
          <Typography variant="tag-bold" color={NEUTRALS.WHITE}>
            {referralText + referralCode}
          </Typography>
        </View>
        <OptimizedImage source={{ uri: image }} viewWidth="HALF" resizeMode="contain" style={styles.image} />
      </View>
      <Accordion
        title={accordionTitle}
        accordionData={howItWorks}
        titleColor={YELLOW}
        chevronColor={YELLOW}
        accordionDataColor={YELLOW}
      />
      {!!buttonText && (
        <WideButton
          label={buttonText}
          color={SUCCESS[500]}
          outline={NEUTRALS.WHITE}
          onPress={() => actions?.onButtonClick?.(id)}
        />
      )}
    </View>
  );
}

/**
 * The shares of 66% and 34% fill the row, as 198 and 102 of 300, so a gap or a wider picture needs
 * a smaller share for the texts. The picture is square, its height following its width.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      gap: SIZE[1.5],
      width: '95%',
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    top: { flexDirection: 'row', alignItems: 'flex-start' },
    texts: { gap: SIZE[1], width: '66%' },
    image: { width: '34%', aspectRatio: 1 },
  });
