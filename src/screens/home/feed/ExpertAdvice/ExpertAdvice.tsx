import { ScrollView, StyleSheet, View } from 'react-native';

import { useIsUnderWay } from '@/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { recordOf, recordsOf, textOf } from '@/lumo/src/utils/serverData';

import { DocCard, type IDocCardProps } from './DocCard';

type Fields = Readonly<Record<string, unknown>>;
interface IAnalyticsData {
  eventName?: string;
  properties?: Fields;
}

export interface IExpertAdviceProps {
  heading?: string;
  subHeading?: string;
  cta?: {
    text?: string;
    configStyle?: { borderColor?: string; backgroundColor?: string; textColor?: string } | null;
    /** An app action and its data. */
    link?: { action?: string; appNavigationData?: Fields } | null;
    analyticsData?: IAnalyticsData | null;
  } | null;
  cardConfigStyle?: { backgroundColor?: string; borderColor?: string } | null;
  doctorList?: readonly (IDocCardProps | null)[];
  handleCtaClick?: (action: string, appNavigationData?: Fields, analyticsData?: IAnalyticsData | null) => void;
}

/** Introduces the experts behind the advice, and leads to them. */
export function ExpertAdvice({
  heading,
  subHeading,
  cardConfigStyle,
  doctorList,
  handleCtaClick,
  ...sent
}: IExpertAdviceProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const doctors = recordsOf(doctorList);
  const cta = recordOf(sent.cta);
  const isBusy = useIsUnderWay({ action: cta?.link?.action, actionData: cta?.link?.appNavigationData });
  if (doctors.length === 0) return null;
  const look = cta?.configStyle;
  return (
    <View
      style={[
        styles.block,
        {
          backgroundColor: textOf(cardConfigStyle?.backgroundColor) || COLOR.NEUTRALS.WHITE,
          borderColor: textOf(cardConfigStyle?.borderColor) || COLOR.PILLS.BACKGROUND_DISABLED,
        },
      ]}
    >
      <View style={styles.top}>
        <View style={styles.headings}>
          <Typography variant="subheading-bold">{textOf(heading)}</Typography>
          <Typography variant="tag-regular" color={COLOR.TEXT.SECONDARY_TEXT}>
            {textOf(subHeading)}
          </Typography>
        </View>
        {cta && (
          <View style={styles.buttonColumn}>
            <CustomPressable
              hitSlop={SIZE[0.75]}
              aria-busy={isBusy}
              style={[
                styles.button,
                {
                  backgroundColor: textOf(look?.backgroundColor) || COLOR.NEUTRALS.WHITE,
                  borderColor: textOf(look?.borderColor) || COLOR.PRIMARY[500],
                },
              ]}
              onPress={() => handleCtaClick?.(textOf(cta.link?.action), cta.link?.appNavigationData, cta.analyticsData)}
            >
              <Typography variant="cta-label-sm" color={textOf(look?.textColor) || COLOR.PRIMARY[500]}>
                {textOf(cta.text)}
              </Typography>
            </CustomPressable>
          </View>
        )}
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={294}
        decelerationRate="fast"
        style={styles.doctors}
      >
        {doctors.map((doctor, index) => (
          <DocCard key={index} {...doctor} />
        ))}
      </ScrollView>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    block: {
      gap: SIZE[2],
      marginHorizontal: SIZE[2],
      marginTop: SIZE[2],
      padding: SIZE[2],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[2],
    },
    top: { flexDirection: 'row', alignItems: 'center' },
    headings: { width: '70%', gap: SIZE[0.5] },
    buttonColumn: { width: '30%', alignItems: 'center' },
    button: {
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[1],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
    },
    doctors: { flexGrow: 0, height: SIZE[24] },
  });
