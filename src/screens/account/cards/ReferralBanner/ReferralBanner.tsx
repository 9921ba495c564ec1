import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { NextButton } from './NextButton';
import { referralBanner } from './shape';

/** Invites the customer to refer a friend. */
export const ReferralBanner = behindShape(referralBanner, ReferralBannerView);

export type IReferralBannerProps = WidgetProps<typeof referralBanner, { onReferAFriend: () => void }>;

function ReferralBannerView({ title, CTAText, subtitle, actions }: IReferralBannerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  return (
    <View style={styles.banner}>
      <View style={styles.texts}>
        <Typography variant="subheading-bold" color={COLOR.NEUTRALS.WHITE}>
          {title}
          <Typography variant="subheading-bold" color={COLOR.TEXT.YELLOW_TEXT}>
            {CTAText}
          </Typography>
        </Typography>
        <Typography variant="tag-regular" color={convertHexToRGBA(COLOR.NEUTRALS.WHITE, 0.8)}>
          {subtitle}
        </Typography>
      </View>
      <CustomPressable accessibilityLabel="Refer a friend" hitSlop={4} onPress={() => actions.onReferAFriend?.()}>
        <NextButton backgroundColor={COLOR.CATEGORY('hair')[300]} arrowColor={COLOR.PRIMARY[500]} />
      </CustomPressable>
    </View>
  );
}

ReferralBannerView.actions = ['onReferAFriend'];

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[2],
      marginVertical: SIZE[1],
      marginHorizontal: SIZE[2],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    texts: { flex: 1, gap: SIZE[0.5] },
  });
