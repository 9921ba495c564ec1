import { StyleSheet, View } from 'react-native';

import BackIcon from '@/lumo/src/components/common/BackIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { SearchIcon } from '@/navigation/header';

export interface IFAQHeaderProps {
  title?: string;
  /** Of the help button; without one there is none. */
  buttonLabel?: string;
  isSearchOpen?: boolean;
  actions?: { onBackButtonPress?: () => void; onSearch?: () => void; onHelpButtonPress?: () => void };
}

export function FAQHeader({ title, buttonLabel, isSearchOpen = false, actions }: IFAQHeaderProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const handleBackButton = () => actions?.onBackButtonPress?.();
  const handleSearch = () => actions?.onSearch?.();
  return (
    <View style={styles.bar}>
      <CustomPressable accessibilityLabel="Back" activeOpacity={0.8} hitSlop={10} onPress={handleBackButton}>
        <BackIcon />
      </CustomPressable>
      <Typography role="heading" variant="subheading-bold" style={styles.title}>
        {title}
      </Typography>
      {!!buttonLabel && (
        <CustomPressable style={styles.help} onPress={() => actions?.onHelpButtonPress?.()}>
          <Typography variant="cta-label-sm" style={styles.helpLabel}>
            {buttonLabel}
          </Typography>
        </CustomPressable>
      )}
      {!isSearchOpen && (
        <CustomPressable
          testID="searchIcon"
          accessibilityLabel="Search the questions"
          hitSlop={12}
          onPress={handleSearch}
        >
          <SearchIcon />
        </CustomPressable>
      )}
    </View>
  );
}

FAQHeader.actions = ['onBackButtonPress', 'onSearch', 'onHelpButtonPress'];

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.25],
      minHeight: SIZE[7],
      paddingHorizontal: SIZE[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    title: { flex: 1 },
    help: { justifyContent: 'center', minHeight: SIZE[5.5], marginEnd: SIZE[0.75] },
    helpLabel: { color: COLOR.PRIMARY[500] },
  });
