/*
 * Draws the row of filters above the feed, one dropdown for each filter in the dynamic
 * configuration. A choice goes into the filter store, from which both the dropdown and the feed
 * read it, so no filter keeps a state of its own.
 */
import { ScrollView } from 'react-native';

import DropDown from '@/lumo/src/components/core/DropDown';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { useQuestionsAnalytics } from '../shell/analytics/useQuestionsAnalytics';
import type { IQuestionFilter } from '../shell/data/config';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { useQuestionFiltersStore } from '../shell/stores/useQuestionFiltersStore';
import { generateStyles } from './Questions.styles';

export function QuestionsFilters() {
  const styles = useThemedStyleSheet(generateStyles);
  // Until the configuration has arrived the row is simply empty. The labels serve as keys below,
  // so they must differ from each other.
  const filters = useDynamicConfigStore(getConfig)?.filters ?? [];
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.filters}>
      {filters.map((config) => (
        <FilterItem key={config.label} config={config} />
      ))}
    </ScrollView>
  );
}

function FilterItem({ config }: { config: IQuestionFilter }) {
  const styles = useThemedStyleSheet(generateStyles);
  // The label is what analytics reports, and the name is the key in the store. A new wording of
  // the label leaves the stored choice intact.
  const { label, name } = config;
  // Undefined as long as nothing has been chosen for this name.
  const chosen = useQuestionFiltersStore(({ filters }) => filters[name]);
  const setFilters = useQuestionFiltersStore((state) => state.setFilters);
  const { trackFilterClicked, trackFilterSelected } = useQuestionsAnalytics();
  return (
    <DropDown
      dropdownType="FILTER"
      config={config}
      value={chosen}
      style={styles.pill}
      labelStyle={styles.pillLabel}
      onOpen={() => trackFilterClicked({ filter: label })}
      onSelect={(value) => {
        trackFilterSelected({ filter: label, value });
        // The key is computed from the name: a filter named 'sort' set to 'new' hands over { sort:
        // 'new' } and mentions no other filter.
        setFilters({ [name]: value });
      }}
    />
  );
}
