import { useNavigation } from '@react-navigation/native';
import { pick } from 'es-toolkit';
import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { PillBottomSheet } from './PillBottomSheet';
import type { IApplied } from './selection';
import { concernSelector } from './shape';

export interface IConcernSelectorProps {
  widgetData: unknown;
  /** The choice, as the screen's route has it. */
  currentCategory?: string;
  initialSubCategories?: readonly string[];
  initialSecondSubCategories?: readonly string[];
}

const FLAGS = [
  'isSubconcernSingleSelect',
  'showSubconcernImageUI',
  'isSubconcernTwoSingleSelect',
  'showSubconcernTwoImageUI',
] as const;

/**
 * Narrows the products to a concern and its sub-concerns. The screen's route alone remembers the choice, so the pills
 * can't tell of another one than the list.
 */
export function ConcernSelector({ widgetData, currentCategory, ...ids }: IConcernSelectorProps) {
  const { COLOR, STROKE } = useTheme().DLS;
  const navigation = useNavigation();
  const data = concernSelector(widgetData);
  if (!data) return null;

  function onApply({ category }: IApplied): void {
    const { id = '', concern: label, subconcern = [], subconcernTwo = [] } = category;
    const applied = { concern: id, label, subconcerns: subconcern, subconcernTwo, ...pick(category, FLAGS) };
    analytics.trigger(EVENT_MAP.SHOP_CONCERN_APPLIED, applied);
    navigation.setParams({ category: id, subCategory: subconcern.join(','), subCategoryTwo: subconcernTwo.join(',') });
  }

  return (
    <View style={{ borderBottomWidth: STROKE[1], borderBottomColor: COLOR.DIVIDERS.LIGHT }}>
      <PillBottomSheet data={data} initialConcern={currentCategory} {...ids} actions={{ onApply }} />
    </View>
  );
}
