import { StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import { BackIcon } from '@/lumo/src/components/common/VideoPlayer/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { CommonHeaderIcon } from '@/navigation/header';

export interface ISearchBarProps {
  searchTerm?: string;
  cartItems?: number;
  searchPlaceHolderText?: string;
  actions?: {
    onSearchInputChange?: (text: string) => void;
    onBackPressed?: () => void;
    onCartIconClicked?: () => void;
    setIsTagUsed?: (isTagUsed: boolean) => void;
  };
}

const CART_ICON = { nativeID: 'search-cart-topicon', iconUrl: imageUrl('search-cart'), testID: 'cartIcon' };

/** The top bar of the search. Its back button clears the text before it leaves. */
export function SearchBar({
  searchTerm = '',
  cartItems = 0,
  searchPlaceHolderText = 'Search here...',
  actions,
}: ISearchBarProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.bar}>
      <CustomPressable
        accessibilityLabel="Back"
        style={styles.button}
        onPress={() => (searchTerm ? actions?.onSearchInputChange?.('') : actions?.onBackPressed?.())}
      >
        <BackIcon />
      </CustomPressable>
      <View style={styles.field}>
        <ThemedTextInput
          role="searchbox"
          accessibilityLabel="Search products"
          variant="body-base-regular"
          value={searchTerm}
          placeholder={searchPlaceHolderText}
          returnKeyType="search"
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={(text) => {
            actions?.setIsTagUsed?.(false);
            actions?.onSearchInputChange?.(text);
          }}
        />
      </View>
      <CustomPressable
        accessibilityLabel={cartItems > 0 ? `Cart, ${cartItems}` : 'Cart'}
        style={styles.button}
        onPress={() => actions?.onCartIconClicked?.()}
      >
        <CommonHeaderIcon count={cartItems} config={CART_ICON} />
      </CustomPressable>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: SIZE[1],
      paddingRight: SIZE[1],
      borderBottomWidth: STROKE[1],
      borderBottomColor: COLOR.DIVIDERS.LIGHT,
    },
    button: { width: SIZE[6], height: SIZE[5.5], alignItems: 'center', justifyContent: 'center' },
    field: { flex: 1 },
  });
