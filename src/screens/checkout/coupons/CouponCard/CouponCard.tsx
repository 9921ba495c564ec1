import { ScrollView, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { DashedLineHorizontal } from '@/lumo/src/components/common/DashedLineHorizontal';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { Accordion } from '@/shared/checkout/Accordion';

import type { ICoupon } from '../couponList';
import { generateStyles } from './CouponCard.styles';

export interface ICouponCardProps extends ICoupon {
  actions: {
    onApplyCoupon?: (code: string | undefined, fromList: boolean) => void;
    onRechargeClick?: (amount: number, coupon: ICoupon) => void;
  };
}

export function CouponCard({
  code,
  offerText,
  offerDescription,
  termsAndConditions = [],
  isApplicable = false,
  dynamicText,
  logo,
  buttonText = '',
  type = 'coupon',
  amount = 0,
  bonus = 0,
  actions,
}: ICouponCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BACKGROUND, ERROR, SUCCESS, TEXT } = useTheme().DLS.COLOR;

  function press(): void {
    if (type !== 'walletRecharge' || !amount || !bonus) return actions.onApplyCoupon?.(code, true);
    const words = { offerText, offerDescription, termsAndConditions, dynamicText, buttonText };
    actions.onRechargeClick?.(amount, { code, ...words, isApplicable, logo, type, amount, bonus });
  }

  return (
    <View style={[styles.card, !isApplicable && styles.inapplicable]}>
      <View style={styles.part}>
        <View style={styles.top}>
          {!!code && (
            <View testID="availableCouponCard" style={styles.chip}>
              {!!logo && (
                <View style={styles.box}>
                  <OptimizedImage source={{ uri: logo }} viewWidth="SMALL" resizeMode="contain" style={styles.logo} />
                </View>
              )}
              <View style={[styles.box, styles.codeBox]}>
                <Typography testID="availableCouponCode" variant="body-base-bold">
                  {code.toUpperCase()}
                </Typography>
              </View>
            </View>
          )}
          <CustomPressable
            accessibilityLabel={[buttonText, code].filter(Boolean).join(' ')}
            disabled={!isApplicable}
            style={styles.button}
            onPress={press}
          >
            <Typography
              testID="availableCouponApplyCta"
              variant="cta-label-sm"
              color={isApplicable ? TEXT.BRAND_TEXT : TEXT.SECONDARY_TEXT}
              style={styles.buttonText}
            >
              {buttonText.toUpperCase()}
            </Typography>
          </CustomPressable>
        </View>
        {!!offerText && (
          <Typography variant="body-base-bold" color={TEXT.BRAND_TEXT}>
            {offerText}
          </Typography>
        )}
      </View>
      <View style={styles.divider}>
        <DashedLineHorizontal width="96%" stroke={BACKGROUND[100]} />
        <View style={styles.notch}>
          <View style={styles.circle} />
        </View>
      </View>
      <View style={styles.part}>
        {!!dynamicText && (
          <Typography variant="tag-bold" color={isApplicable ? SUCCESS[500] : ERROR[500]}>
            {dynamicText}
          </Typography>
        )}
        {!!offerDescription && (
          <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
            {offerDescription}
          </Typography>
        )}
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.terms}>
          <Accordion
            accordionData={termsAndConditions}
            titleColor={TEXT.SECONDARY_TEXT}
            chevronColor={TEXT.SECONDARY_TEXT}
            accordionDataColor={TEXT.SECONDARY_TEXT}
          />
        </ScrollView>
      </View>
    </View>
  );
}
