import { ScrollView, StyleSheet, View } from 'react-native';

import { iconUrl } from '@/config/origins';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { RechargeComponentList } from '@/shared/wallet/RechargeComponentList';

import { type IWalletRechargeBsProps, useWalletRechargeBs } from './useWalletRechargeBs';

export function WalletRechargeBs({ state, actions }: IWalletRechargeBsProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const { selectedTier, handleOptionSelected, handleSubmit } = useWalletRechargeBs({ state, actions });
  // The list is made anew at each opening, and must show the amount that the button would pay.
  const list = state.tiers?.map((tier) => ({ ...tier, isSelected: tier === selectedTier }));

  return (
    <BaseBottomSheet
      visible={state.showRechargeBS}
      crossIcon={state.crossIcon ?? iconUrl('close')}
      showDash={false}
      onBackButtonPress={actions?.handleClose}
      onBackdropPress={actions?.handleClose}
    >
      <ScrollView>
        <View style={styles.heading}>
          <Typography variant="subheading-bold" accessibilityRole="header">
            {state.title}
          </Typography>
          <Typography variant="tag-regular" color={PRIMARY[500]}>
            {state.subtitle}
          </Typography>
        </View>
        <RechargeComponentList state={{ list }} actions={{ onItemSelected: handleOptionSelected }} />
      </ScrollView>
      <View style={styles.bar}>
        <CustomPressable
          disabled={!selectedTier}
          style={[styles.button, !selectedTier && styles.disabled]}
          onPress={handleSubmit}
        >
          <Typography variant="cta-label-lg" color={NEUTRALS.WHITE}>
            {state.buttonText}
          </Typography>
        </CustomPressable>
      </View>
    </BaseBottomSheet>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    heading: { gap: SIZE[0.5], padding: SIZE[2] },
    bar: { padding: SIZE[2], borderTopWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[6],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    disabled: { opacity: 0.5 },
  });
