/*
 * Lays out a waiting page: heading, card with picture, countdown and amount, and a button to
 * cancel. It keeps no payment state and decides nothing; its callers supply the finished texts and
 * both callbacks. The hook's seconds left feed the timer text, and onTimeUp is handed to that
 * hook.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useSecondsLeft, useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

/** An empty text or address leaves its element out. */
export interface IWaitingTexts {
  title?: string;
  subtitle?: string;
  logo?: string;
  waitingStateImage?: string;
  /**
   * Joined straight to the time, so a space before the bracket has to be part of the prefix. An
   * empty prefix leaves the bare time, such as (01:30).
   */
  countdownPrefix?: string;
  buttonText?: string;
}

/**
 * Required makes the callers settle every shared text, with '' for none. The offer stands apart as
 * optional, so a caller without one can leave it out.
 */
interface IWaitingViewProps extends Required<IWaitingTexts> {
  seconds: number;
  amountLine: string;
  offerText?: string;
  onTimeUp: () => void;
  onCancel: () => void;
}

/**
 * Rounds down, then pads: 90 seconds give 90 / 60 = 1.5 and so '01', and 90 % 60 = 30 and so '30'.
 * Minutes don't roll over into hours, so 3600 seconds read 60:00.
 */
const twoDigits = (part: number) => String(Math.floor(part)).padStart(2, '0');

/** What shows while a payment is being confirmed somewhere else. */
export function WaitingView(props: IWaitingViewProps) {
  const { title, subtitle, logo, waitingStateImage, countdownPrefix, amountLine, offerText, buttonText } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { ERROR, SUCCESS, TEXT } = useTheme().DLS.COLOR;
  const left = useSecondsLeft(props.seconds, props.onTimeUp);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.header}>
        {!!logo && <OptimizedImage source={{ uri: logo }} viewWidth="SMALL" resizeMode="contain" style={styles.logo} />}
        {!!title && (
          <Typography variant="heading-sm-bold" role="heading" style={styles.centred}>
            {title}
          </Typography>
        )}
        {!!subtitle && (
          <Typography variant="subheading-regular" color={TEXT.SECONDARY_TEXT} style={styles.centred}>
            {subtitle}
          </Typography>
        )}
      </View>
      <View style={styles.card}>
        {!!waitingStateImage && (
          <OptimizedImage source={{ uri: waitingStateImage }} resizeMode="contain" style={styles.picture} />
        )}
        <Typography variant="subheading-bold" role="timer" style={[styles.centred, styles.steady]}>
          {`${countdownPrefix}(${twoDigits(left / 60)}:${twoDigits(left % 60)})`}
        </Typography>
        <Typography variant="subheading-bold" style={styles.centred}>
          {amountLine}
        </Typography>
        {!!offerText && (
          <Typography variant="body-base-regular" color={SUCCESS[500]} style={styles.centred}>
            {offerText}
          </Typography>
        )}
      </View>
      <CustomPressable activeOpacity={0.5} hitSlop={12} onPress={() => props.onCancel()}>
        <Typography variant="heading-sm-regular" color={ERROR[500]}>
          {buttonText}
        </Typography>
      </CustomPressable>
    </ScrollView>
  );
}

/**
 * With flexGrow the content fills the page and sits in its middle when short, yet can still scroll
 * when it is taller. Digits of equal width keep the centred timer from shifting as it counts. The
 * picture's height comes from its aspectRatio alone.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[100] },
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[3], padding: SIZE[2] },
    header: { alignItems: 'center', gap: SIZE[1] },
    logo: { width: SIZE[7], height: SIZE[7] },
    centred: { textAlign: 'center' },
    steady: { fontVariant: ['tabular-nums'] },
    card: {
      width: '100%',
      maxWidth: SIZE[40],
      gap: SIZE[1],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    picture: { width: '100%', aspectRatio: 1 },
  });
