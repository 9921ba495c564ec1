import { isString } from 'es-toolkit';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { SearchIcon } from '../icons';
import { AnimatePlaceholder } from './AnimatePlaceholder';
import { generateStyles } from './NewSearchBar.styles';

export interface INewSearchBarProps {
  /** As the back end sends it: `prefixText`, `animationText`, `animationTextTimelimit`, `waitTime`, `bgColor`, `textColor`. */
  searchBarData?: Readonly<Record<string, unknown>>;
  handleIconClicked: () => void;
}

const text = (value: unknown, fallback: string) => (isString(value) && value ? value : fallback);
const milliseconds = (value: unknown, fallback: number) => (typeof value === 'number' && value >= 0 ? value : fallback);

/** Looks like a search field and leads to the one that can be typed in. */
export function NewSearchBar({ searchBarData = {}, handleIconClicked }: INewSearchBarProps) {
  const styles = useThemedStyleSheet(generateStyles, { bgColor: text(searchBarData.bgColor, 'white') });
  const { animationText } = searchBarData;
  const prefix = text(searchBarData.prefixText, 'Search for');
  return (
    // Without a name of its own a screen reader would spell the word as it is typed.
    <CustomPressable accessibilityLabel={prefix} style={styles.box} onPress={() => handleIconClicked()}>
      <SearchIcon size={24} />
      <View style={styles.rest}>
        <View style={styles.placeholder}>
          <AnimatePlaceholder
            prefix={prefix}
            animationTextArr={Array.isArray(animationText) ? animationText.filter(isString) : []}
            animationTextTimelimit={milliseconds(searchBarData.animationTextTimelimit, 0)}
            waitTime={milliseconds(searchBarData.waitTime, 1000)}
            textColor={text(searchBarData.textColor, 'black')}
          />
        </View>
      </View>
    </CustomPressable>
  );
}
