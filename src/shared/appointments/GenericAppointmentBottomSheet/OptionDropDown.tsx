import { type ComponentType, useState } from 'react';
import { ScrollView, View } from 'react-native';

import AppModal from '@/lumo/src/components/common/AppModal';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import Chevron from '@/widgets/common/Chevron';

import type { ISheetIconProps } from './icons';
import { dropDownStyles } from './styles';

interface IOptionDropDownProps {
  state?: {
    optionTitle?: string;
    selectedItem?: string;
    optionList?: readonly string[];
    OptionIcon?: ComponentType<ISheetIconProps>;
    category?: string;
    /** Whether the list can be opened, whatever it lists. */
    isLanguageDropDownEnabled?: boolean;
  };
  actions?: { onItemSelected?: (item: string) => void };
}

/** A field that opens the list of its choices. */
export function OptionDropDown({ state = {}, actions }: IOptionDropDownProps) {
  const { optionTitle = '', selectedItem = '', optionList = [], OptionIcon, category = '' } = state;
  const styles = useThemedStyleSheet(dropDownStyles, { category });
  const { COLOR, SIZE } = useTheme().DLS;
  const [isOpen, setIsOpen] = useState(false);
  const canOpen = (state.isLanguageDropDownEnabled ?? true) && optionList.length > 0;
  const close = () => setIsOpen(false);

  function pick(item: string): void {
    actions?.onItemSelected?.(item);
    close();
  }

  return (
    <View testID="option-drop-down" style={styles.dropDown}>
      <Typography variant="tag-regular" color={COLOR.TEXT.SECONDARY_TEXT}>
        {optionTitle}
      </Typography>
      <View style={styles.row}>
        <View style={styles.icon}>{OptionIcon && <OptionIcon category={category} />}</View>
        <CustomPressable
          testID="toggle-modal-button"
          accessibilityLabel={`${optionTitle}: ${selectedItem}`}
          disabled={!canOpen}
          style={styles.field}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Typography variant="tag-regular">{selectedItem}</Typography>
          {canOpen && <Chevron size={SIZE[2.5]} color={COLOR.CATEGORY(category)[400]} style={styles.chevron} />}
        </CustomPressable>
      </View>
      <AppModal
        visible={isOpen}
        animationType="none"
        position="center"
        backdropColor={convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.5)}
        onBackButtonPress={close}
        onBackdropPress={close}
      >
        <View testID="list-modal" style={styles.list}>
          <Typography variant="subheading-bold">{optionTitle}</Typography>
          <ScrollView testID="item-list">
            {optionList.map((item) => (
              <CustomPressable
                key={item}
                testID="item-button"
                accessibilityRole="radio"
                aria-checked={item === selectedItem}
                style={styles.choice}
                onPress={() => pick(item)}
              >
                <PlainRadioButton isChecked={item === selectedItem} checkedColor={COLOR.PRIMARY[500]} />
                <Typography variant="body-base-regular">{item}</Typography>
              </CustomPressable>
            ))}
          </ScrollView>
        </View>
      </AppModal>
    </View>
  );
}
