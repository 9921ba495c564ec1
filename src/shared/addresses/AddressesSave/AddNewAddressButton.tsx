import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { isProfileSource } from '@/shared/addresses/AddressListing';

import { generateStyles } from './AddressesSave.styles';

interface IAddNewAddressButtonProps {
  btnLabel?: string;
  showIcon?: boolean;
  source?: string;
  actions?: { onClick?: () => unknown };
}

export function AddNewAddressButton({ btnLabel, showIcon = false, source = '', actions }: IAddNewAddressButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PILLS } = useTheme().DLS.COLOR;
  const isFilled = isProfileSource(source);
  const color = isFilled ? PILLS.TEXT_ICON_SELECTED : PILLS.TEXT_ICON_UNSELECTED;
  return (
    <View style={styles.footer}>
      <CustomPressable
        testID="addNewAddressCTA"
        accessibilityLabel="addNewAddressCTA"
        style={[styles.add, isFilled ? styles.filled : styles.outlined]}
        onPress={() => void actions?.onClick?.()}
      >
        {showIcon && (
          <Svg width={14} height={14} viewBox="0 0 14 14">
            <Path d="M7 1V13M1 7H13" stroke={color} strokeWidth={1.6} strokeLinecap="round" />
          </Svg>
        )}
        <Typography variant="cta-label-sm" color={color}>
          {btnLabel}
        </Typography>
      </CustomPressable>
    </View>
  );
}
