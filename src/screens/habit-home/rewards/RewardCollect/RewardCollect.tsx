import { ActivityIndicator, StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { behindShape } from '@/widgets/runtime';

import { rewardCollect } from './shape';
import { type IRewardCollectProps, useRewardCollect } from './useRewardCollect';

/** A reward, and the button that collects it. */
export const RewardCollect = behindShape(rewardCollect, RewardCollectView);

function RewardCollectView(props: IRewardCollectProps) {
  const { text, icon, button, config, dynamicState } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK, WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  const { isLoading, collect } = useRewardCollect(props);
  if (!button?.text) return null;
  const buttonIcon = button.icon && !isLoading && (
    <OptimizedImage source={{ uri: button.icon }} viewWidth="SMALL" style={[styles.buttonIcon, config?.buttonImage]} />
  );
  return (
    <View style={[styles.row, config?.rewardContainer]}>
      <View style={[styles.reward, config?.innerContainer]}>
        <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" style={[styles.icon, config?.rewardIcon]} />
        <Typography variant="body-base-bold" color={BLACK} style={[styles.text, config?.rewardText]}>
          <RenderHtml>{text}</RenderHtml>
        </Typography>
      </View>
      <Button
        accessibilityLabel={button.text}
        aria-busy={isLoading}
        disabled={dynamicState.isRewardButtonEnabled !== true}
        icon={buttonIcon}
        iconPosition="start"
        style={[styles.button, config?.buttonStyles]}
        onPress={collect}
      >
        {isLoading ? (
          <ActivityIndicator color={WHITE} />
        ) : (
          <Typography variant="cta-label-sm" color={WHITE} style={config?.buttonTextStyle}>
            {button.text}
          </Typography>
        )}
      </Button>
    </View>
  );
}

RewardCollectView.context = ['isEndPointCalled', 'isRewardButtonEnabled'];
RewardCollectView.actions = ['onRewardCollect', 'setIsDisplayed', 'setModalData', 'setRewardButtonEnabled'];

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      marginTop: SIZE[2],
      marginHorizontal: SIZE[2],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    reward: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    icon: { width: SIZE[4], height: SIZE[4] },
    text: { flex: 1 },
    button: { minWidth: SIZE[12], paddingHorizontal: SIZE[1] },
    buttonIcon: { width: SIZE[2], height: SIZE[2] },
  });
