/*
 * Draws one icon button of the header, with a name for screen readers. An address in the icon's
 * configuration replaces the built-in figure by a picture. The badge is worked out here for the
 * spoken name, while the figure gets the raw values.
 */
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles } from './Header.styles';
import { CommonHeaderIcon, HEADER_ICONS, type IHeaderIcon, type IHeaderIconProps, readIconConfig } from './icons';

interface IHeaderIconButtonProps extends Required<Pick<IHeaderIconProps, 'count' | 'digitalWalletPoints'>> {
  icon: IHeaderIcon;
  config?: IHeaderIconProps['config'];
  onPress: () => void;
}

/** What the icon's badge says. */
function badgeOf({ icon, count, config, digitalWalletPoints }: Omit<IHeaderIconButtonProps, 'onPress'>) {
  // A count of 0 gives `false`, so the label stays "Cart"; a count of 2 makes it "Cart, 2".
  if (icon === 'CART') return count > 0 && count;
  // The points are spoken when the configuration asks for them and the text is not empty.
  return icon === 'DIGITAL_WALLET' && readIconConfig(config).isWalletPointShown && digitalWalletPoints;
}

/**
 * `values` gathers `count`, `config` and `digitalWalletPoints`, which go on unchanged to `badgeOf`
 * and to the figure.
 */
export function HeaderIconButton({ icon, onPress, ...values }: IHeaderIconButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { iconUrl, nativeID } = readIconConfig(values.config);
  const { Icon, label } = HEADER_ICONS[icon];
  const badge = badgeOf({ icon, ...values });
  const Figure = iconUrl ? CommonHeaderIcon : Icon;
  return (
    <CustomPressable
      accessibilityLabel={badge ? `${label}, ${badge}` : label}
      activeOpacity={0.7}
      style={styles.iconButton}
      onPress={onPress}
    >
      <View nativeID={nativeID}>
        <Figure {...values} />
      </View>
    </CustomPressable>
  );
}
