/*
 * Lets the user choose a language, saves it and moves the onboarding on. The view keeps the tile
 * that is ticked and hands it over on Submit; the container then saves the preference, runs the
 * step's actions and completes the step, in that order. The container wraps this whole sequence in
 * one attempt, whose busy state shows as loading on the button, so two quick presses send one
 * request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';
import { useUserPreferenceStore } from '@/core/userPreferences';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Button from '@/lumo/src/components/core/Button';
import RadioIcon from '@/lumo/src/components/core/RadioIcon';
import Typography, { TypographyVariants } from '@/lumo/src/components/core/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';

import { type StepProps, stepView } from '../step';
import { useStepActions } from '../useStepActions';
import { CardStage } from './CardStage';
import { ScalableCard } from './ScalableCard';
import { type ILanguage, type ILanguageSelection, languageSelection } from './shapes';

/**
 * Changes one field of the stored preferences and keeps the others: { tllang: 'en', other: 1 }
 * saved with 'hi' becomes { tllang: 'hi', other: 1 }. The record has to be read first, since the
 * write replaces it as a whole. The store in memory is set before the write to storage, which is
 * not waited for, so the step does not depend on how long that takes.
 */
async function saveLanguage(tllang: string): Promise<void> {
  const preferences = { ...(await readStoredRecord(STORAGE_KEYS.USER_PREFERENCES)), tllang };
  useUserPreferenceStore.getState().setUserPreference(preferences);
  void ProtectedStorageAsync.setItem(STORAGE_KEYS.USER_PREFERENCES, preferences);
}

function Container({ data, onComplete }: StepProps<typeof languageSelection>) {
  const { runStepActions } = useStepActions();
  const { isBusy, attempt } = useOneAtATime();

  // Splits the option in two: apiData becomes the body of the request, and what remains, such as
  // label and value, describes the event.
  async function select({ apiData, ...language }: ILanguage) {
    // A missing or empty code counts as English. The save is awaited, so the actions run with the
    // new language already in the preference store.
    await saveLanguage(language.value || 'en');
    await runStepActions(data.actions, { endpointBody: apiData, eventData: language });
    // Moves on whatever the actions report, as the choice itself has been saved by now.
    if (data.nextStep) onComplete?.();
  }

  return (
    <LanguageSelection data={data} isInProgress={isBusy} onSelectLanguage={(chosen) => attempt(() => select(chosen))} />
  );
}

export const LanguageSelectionContainer = stepView(languageSelection, Container);

interface ILanguageSelectionProps {
  data: ILanguageSelection;
  isInProgress: boolean;
  onSelectLanguage: (language: ILanguage) => void;
}

function LanguageSelection({ data, isInProgress, onSelectLanguage }: ILanguageSelectionProps) {
  const styles = useThemedStyleSheet(getStyles);
  // Undefined until a tile is tapped, and Submit does nothing while it is. No language is ticked
  // beforehand.
  const [chosen, setChosen] = useState<ILanguage>();
  return (
    <CardStage>
      <View style={styles.narrow}>
        <ScalableCard>
          {!!data.title && (
            <Typography role="heading" variant={TypographyVariants.HEADING_SMALL_BOLD}>
              {data.title}
            </Typography>
          )}
          <View role="radiogroup" style={styles.tiles}>
            {data.options.map((option) => {
              // Without the first check, an option that has no value would match the missing
              // choice and look ticked from the start.
              const isChosen = !!chosen && option.value === chosen.value;
              return (
                <CustomPressable
                  key={option.label}
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  style={[styles.tile, isChosen && styles.chosenTile]}
                  onPress={() => setChosen(option)}
                >
                  <Typography variant={TypographyVariants.SUBHEADING_BOLD} customStyle={styles.label}>
                    {option.label}
                  </Typography>
                  <RadioIcon isChecked={isChosen} />
                </CustomPressable>
              );
            })}
          </View>
          <Button
            label="Submit"
            size="medium"
            fullWidth
            customStyle={styles.button}
            isLoading={isInProgress}
            onPress={() => chosen && onSelectLanguage(chosen)}
          />
        </ScalableCard>
      </View>
    </CardStage>
  );
}

/**
 * A basis of 40% puts two tiles in a row, since a third would make 120%. Growing then fills the
 * row, so a last tile on its own takes the full width.
 */
const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    narrow: { width: '100%', maxWidth: SIZE[42] },
    tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZE[1.5] },
    tile: {
      flexBasis: '40%',
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      minHeight: SIZE[8],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    chosenTile: { borderColor: COLOR.PRIMARY[500], backgroundColor: COLOR.PRIMARY[100] },
    label: { flex: 1 },
    button: { minHeight: SIZE[5.5] },
  });
