/*
 * Shows a strip that looks like a search field but takes no text: a press anywhere on it opens the
 * search screen. Whether it appears, and with which wording, is up to the dynamic configuration.
 */
import { View } from 'react-native';

import { pathTo } from '@/core/navigation/pathTo';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { SearchIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { SO_ROUTES } from '../shell/routeNames';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { useActions } from '../shell/useActions';
import { generateStyles } from './Questions.styles';

function useQuestionsSearch() {
  const { genericActionHandler } = useActions();
  // The source tells the search screen where it was opened from.
  const params = pathTo(SO_ROUTES.SEARCH_QUESTIONS, { source: 'home-question-listing' });
  return { handleSearchClick: () => genericActionHandler({ actionName: 'APP_NAV', params }) };
}

/** Looks like a search field, and opens the search. */
export function QuestionsSearch() {
  const styles = useThemedStyleSheet(generateStyles);
  // Each step may be missing, as the configuration can arrive late or leave this setting out.
  const settings = useDynamicConfigStore(getConfig)?.screenConfigs?.searchOnQuestionFeed;
  const { handleSearchClick } = useQuestionsSearch();
  // Without settings the strip stays hidden, so it can appear a moment after the rest of the
  // header. This return has to stay below the hooks, which must run on each render. Past it, only
  // a missing text falls back to 'Search...', while an empty one is shown as it is.
  if (!settings?.enabled) return null;
  return (
    <CustomPressable style={styles.searchStrip} onPress={handleSearchClick}>
      <View style={styles.searchBox}>
        <SearchIcon color={styles.placeholder.color} />
        <Typography variant="body-base-regular" numberOfLines={1} style={styles.placeholder}>
          {settings.placeholderText ?? 'Search...'}
        </Typography>
      </View>
    </CustomPressable>
  );
}
