import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Pill from '@/lumo/src/components/common/Pill';
import RadioButton from '@/lumo/src/components/common/RadioButton';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { IRechargeOption } from '@/stores/wallet';

import { getStyles } from './RechargeComponent.styles';

interface IRechargeComponentProps {
  state: { data: IRechargeOption };
  actions?: { onItemSelected?: (id: NonNullable<IRechargeOption['id']>) => void };
}

export function RechargeComponent({ state: { data }, actions }: IRechargeComponentProps) {
  const { id = '', amount, isSelected, secondaryText, secondaryTextopacity = 0.7, recommendedText } = data;
  const { BACKGROUND, NEUTRALS, PRIMARY, SUCCESS } = useTheme().DLS.COLOR;
  const styles = useThemedStyleSheet(getStyles, { hasSecondLine: !!secondaryText });
  const select = () => actions?.onItemSelected?.(id);

  return (
    <CustomPressable accessible={false} style={styles.option} onPress={select}>
      {!!recommendedText && (
        <>
          <View style={styles.backdrop} />
          <View style={styles.strip}>
            <OptimizedImage
              source={{ uri: data.image }}
              viewWidth="SMALL"
              resizeMode="contain"
              accessible
              testID="recommendedCardIcon"
              style={styles.stripIcon}
            />
            <Typography variant="x-small" color={NEUTRALS.WHITE} testID="recommendedCard">
              {recommendedText}
            </Typography>
          </View>
        </>
      )}
      <View style={styles.card}>
        <View style={styles.radio}>
          <RadioButton
            state={{ isChecked: isSelected, checkedColor: PRIMARY[500], unCheckedColor: BACKGROUND[200] }}
            actions={{ onClick: select }}
            accessibilityLabel={amount === undefined ? undefined : `₹${amount}`}
          />
        </View>
        <View style={styles.fill}>
          <View style={styles.firstLine}>
            <Typography
              variant="tag-regular"
              color={data.primaryTextColor}
              testID="rechargeComponentPrimaryText"
              style={styles.fill}
            >
              <RenderHtml>{data.primaryText}</RenderHtml>
            </Typography>
            <Pill
              text={data.cashback}
              color={data.cashbackBg ?? SUCCESS[100]}
              pillStyles={styles.pill}
              textStyles={{ color: data.cashbackTextColor ?? NEUTRALS.BLACK }}
            />
          </View>
          {!!secondaryText && (
            <Typography
              variant="tag-regular"
              color={data.secondaryTextColor}
              testID="rechargeComponentSecondaryText"
              style={{ opacity: secondaryTextopacity }}
            >
              <RenderHtml>{secondaryText}</RenderHtml>
            </Typography>
          )}
        </View>
      </View>
    </CustomPressable>
  );
}
