import { StyleSheet, View } from 'react-native';

import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { SearchIcon } from '@/navigation/header';

export interface IFAQSearchProps {
  searchValue?: string;
  actions?: { setSearchValue?: (text: string) => void; onClose?: () => void };
}

export function FAQSearch({ searchValue = '', actions }: IFAQSearchProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const tint = COLOR.CATEGORY('hair');
  return (
    <View style={[styles.row, { backgroundColor: tint[100] }]}>
      <SearchIcon />
      <ThemedTextInput
        testID="searchInputBox"
        accessibilityLabel="Search the questions"
        placeholder="type here..."
        returnKeyType="search"
        value={searchValue}
        style={styles.input}
        onChangeText={actions?.setSearchValue}
      />
      <CustomPressable
        testID="closeSearchButton"
        accessibilityLabel="Close the search"
        hitSlop={10}
        onPress={() => actions?.onClose?.()}
      >
        <CloseIcon size={SIZE[3]} fill={tint[200]} strokeColor={tint[400]} />
      </CustomPressable>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      height: SIZE[5],
      marginHorizontal: SIZE[2],
      marginVertical: SIZE[1.5],
      paddingHorizontal: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
    },
    input: {
      flex: 1,
      minWidth: 0,
      minHeight: SIZE[5],
      paddingVertical: 0,
      borderWidth: 0,
      color: COLOR.NEUTRALS.BLACK,
    },
  });
