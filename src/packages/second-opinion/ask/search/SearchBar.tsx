import IconButton from '@/lumo/src/components/core/IconButton';
import { CloseIcon } from '@/lumo/src/components/core/icons';
import VariantTextInput from '@/lumo/src/components/core/VariantTextInput';
import { useTheme } from '@/lumo/src/theme';

import { BackBar } from '../../shell/BackBar';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { GO_BACK, useActions } from '../../shell/useActions';

interface ISearchBarProps {
  searchTerm: string;
  onChangeText: (text: string) => void;
  /** The keyboard's search key. */
  onSubmit: () => void;
}

const INPUT = { flex: 1, minWidth: 0 };

export function SearchBar({ searchTerm, onChangeText, onSubmit }: ISearchBarProps) {
  const { TEXT } = useTheme().DLS.COLOR;
  const { genericActionHandler } = useActions();
  const placeholder = useDynamicConfigStore(getConfig)?.screenConfigs?.searchScreen?.placeholderText;
  return (
    <BackBar onBack={() => genericActionHandler(GO_BACK)}>
      <VariantTextInput
        autoFocus
        accessibilityLabel="Search questions"
        autoComplete="off"
        returnKeyType="search"
        placeholder={placeholder ?? 'Search for: recipes for picky eaters...'}
        placeholderTextColor={TEXT.DISABLED_TEXT}
        value={searchTerm}
        style={INPUT}
        onChangeText={onChangeText}
        onSubmitEditing={() => onSubmit()}
      />
      {searchTerm !== '' && (
        <IconButton accessibilityLabel="Clear search" onPress={() => onChangeText('')}>
          <CloseIcon />
        </IconButton>
      )}
    </BackBar>
  );
}
