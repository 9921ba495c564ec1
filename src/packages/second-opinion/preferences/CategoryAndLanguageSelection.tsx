/*
 * Shows a sheet that asks for a category and a language and ends with a completion view. The hook
 * useCategoryAndLanguageSelection owns the step, the choices and the loaded configuration; it is
 * called once, so the close button and the current step work on the same state. Step only picks
 * the view that fits and hands it the matching handlers.
 */
import { anyRecord } from '@/core/shape';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import EmptyLoading from '@/lumo/src/components/core/EmptyLoading';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { IScreenProps } from '@/navigation/routeTable';

import { AppLayoutLocal } from '../shell/AppLayoutLocal';
import { CloseButton, ScreenSheet } from '../shell/ScreenSheet';
import { generateStyles } from './CategoryAndLanguageSelection.styles';
import { CategorySelection } from './CategorySelection';
import { LanguageSelection } from './LanguageSelection';
import { SelectionComplete } from './SelectionComplete';
import { type IRouteParams, useCategoryAndLanguageSelection } from './useCategoryAndLanguageSelection';

function Step({ sheet }: { sheet: ReturnType<typeof useCategoryAndLanguageSelection> }) {
  const { step, config, completionConfig } = sheet;
  // Checked after loading is over, so no configuration here means that there is nothing to show
  // but a retry.
  if (!config) return <LoadFailure onRetry={sheet.retry} />;
  // A step is shown only if the configuration has a section for it.
  if (step === 'Category' && config.categorySelection) {
    return (
      <CategorySelection
        {...config.categorySelection}
        selectedCategory={sheet.selectedCategory}
        onCategorySelect={sheet.onCategorySelect}
        handleCtaPress={sheet.handleCategorySubmit}
      />
    );
  }
  if (step === 'Language' && config.languageSelection) {
    return (
      <LanguageSelection
        {...config.languageSelection}
        options={sheet.languageList}
        selectedLanguage={sheet.selectedLanguage}
        onLanguageSelect={sheet.onLanguageSelect}
        handleCtaPress={sheet.handleLanguageSubmit}
      />
    );
  }
  // Reached on completion, but also when the current step has no section. Without completionConfig
  // nothing is rendered below the close button.
  return completionConfig && <SelectionComplete {...completionConfig} resetStates={sheet.resetStates} />;
}

function CategoryAndLanguageSelection({ params }: { params: IRouteParams }) {
  const styles = useThemedStyleSheet(generateStyles);
  const sheet = useCategoryAndLanguageSelection(params);
  return (
    <ScreenSheet>
      <CloseButton style={styles.close} onPress={sheet.handleClose} />
      {sheet.isLoading ? <EmptyLoading /> : <Step sheet={sheet} />}
    </ScreenSheet>
  );
}

export function CategoryAndLanguageSelectionScreen({ route }: IScreenProps) {
  // Parameters that aren't a record count as none. The key below is their JSON text: other
  // parameters mount the sheet anew, with fresh choices, while equal ones in a new object keep it
  // as it is.
  const params = anyRecord(route.params) ?? {};
  return (
    <AppLayoutLocal isTransparent>
      <CategoryAndLanguageSelection key={JSON.stringify(params)} params={params} />
    </AppLayoutLocal>
  );
}
