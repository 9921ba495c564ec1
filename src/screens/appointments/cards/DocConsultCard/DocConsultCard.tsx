import { ActivityIndicator, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, sizeSteps, useTheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { docConsultCard } from './shape';

export interface ITalkToDoctorBtnActions {
  onTalkToDoctorNow: (action?: unknown) => unknown;
}

export type IDocConsultCardProps = WidgetProps<
  typeof docConsultCard,
  ITalkToDoctorBtnActions,
  { isNewUser: boolean; isFutureAppointmentLoading: boolean }
>;

/** Invites the customer to talk to a doctor. */
export const DocConsultCard = behindShape(docConsultCard, DocConsultCardView);

function isShown(config: IDocConsultCardProps['config'], isNewUser?: boolean): boolean {
  if (!config) return true;
  if (config.isVisible === false) return false;
  return typeof isNewUser !== 'boolean' || (isNewUser ? config.newUser : config.repeatUser)?.isVisible === true;
}

function DocConsultCardView({ image, cta, config, actions, dynamicState, ...texts }: IDocConsultCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const theme = useTheme();
  const { NEUTRALS, PRIMARY, TEXT } = theme.DLS.COLOR;
  if (!isShown(config, dynamicState.isNewUser)) return null;

  const label = cta?.label ?? 'Talk to Doctor Now';
  const isLoading = dynamicState.isFutureAppointmentLoading === true;
  const margins = sizeSteps(theme, config, { marginTop: 0, marginBottom: 0 });
  return (
    <View
      nativeID={config?.nativeID}
      style={[styles.card, margins, { backgroundColor: config?.backgroundColor ?? PRIMARY[500] }]}
    >
      <View style={styles.texts}>
        {texts.title && (
          <Typography variant="heading-md-bold" color={NEUTRALS.WHITE}>
            {texts.title}
          </Typography>
        )}
        {texts.highlightedTitle && (
          <Typography variant="heading-md-bold" color={TEXT.YELLOW_TEXT}>
            {texts.highlightedTitle}
          </Typography>
        )}
        <Typography variant="tag-bold" color={NEUTRALS.WHITE} style={styles.line}>
          <Typography variant="tag-bold" color={TEXT.YELLOW_TEXT}>
            {texts.highLightedText}
          </Typography>
          {texts.text}
        </Typography>
        <CustomPressable
          accessibilityLabel={label}
          aria-busy={isLoading}
          style={styles.button}
          onPress={() => actions.onTalkToDoctorNow?.(cta?.action)}
        >
          {isLoading ? (
            <ActivityIndicator testID="spinner" color={TEXT.BRAND_TEXT} />
          ) : (
            <Typography variant="cta-label-sm" color={TEXT.BRAND_TEXT}>
              {label}
            </Typography>
          )}
        </CustomPressable>
      </View>
      <View style={styles.side}>
        <OptimizedImage source={{ uri: image }} viewWidth="HALF" resizeMode="contain" style={styles.picture} />
      </View>
    </View>
  );
}
DocConsultCardView.actions = ['onTalkToDoctorNow'];
DocConsultCardView.context = ['isNewUser', 'isFutureAppointmentLoading'];

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { flexDirection: 'row', overflow: 'hidden' },
    texts: { width: '64%', padding: SIZE[2] },
    line: { marginTop: SIZE[1] },
    button: {
      alignSelf: 'flex-start',
      marginTop: SIZE[2],
      paddingVertical: SIZE[1.5],
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    side: { flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end' },
    picture: { width: '100%', maxWidth: SIZE[20], aspectRatio: 1 },
  });
