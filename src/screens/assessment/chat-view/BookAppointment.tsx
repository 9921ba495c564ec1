/*
 * Shows the booking fields as a chat step, driven by the state and actions of the sheet's store.
 * On mounting it opens the sheet's state and asks for fresh slots. After that, effects pass the
 * chosen language and slot on to the chat, which does the booking. The effects call the latest
 * handlers but run only when the chosen values change.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { LoadingFields, SheetFields, uiConfigData } from '@/shared/appointments/GenericAppointmentBottomSheet';
import type { AppointmentSheetActions, AppointmentSheetState } from '@/stores/appointments';
import type { IAnswerRecord } from '@/stores/form-questions';
import { getCategoryFromAppointmentCategory } from '@/utils/consultationCategories';

/**
 * The handlers are all optional, so each is called with `?.` and a missing one is skipped.
 */
export type ISlotActions = Partial<AppointmentSheetActions>;

interface IBookAppointmentProps {
  state: Partial<AppointmentSheetState>;
  actions: ISlotActions & {
    onCommsDaBottomSheetOpen?: () => void;
    onCommsDaLanguageChanged?: (properties: { language: string }) => void;
    onValueChange?: (selection: readonly IAnswerRecord[]) => void;
  };
}

/** The slot step: the booking sheet's fields, inside the chat. The chat's Next books. */
export function BookAppointment({ state, actions }: IBookAppointmentProps) {
  const { selectedLanguage = '', selectedDate = '', selectedSlot = '', uiConfig = uiConfigData } = state;
  // Falls back to 'skin'. The converted name colours the border and also replaces the category in
  // the state given to the fields.
  const category = getCategoryFromAppointmentCategory(state.category ?? 'skin');
  const styles = useThemedStyleSheet(getStyles, { category });

  const open = useEffectEvent(() => {
    actions.onToggleBottomSheet?.();
    actions.onCommsDaBottomSheetOpen?.();
    // The step may be back because somebody else took its slot.
    actions.refreshSlots?.();
  });
  // Before the first picture, which would show fields without a slot.
  useLayoutEffect(() => open(), []);

  // Runs after mounting as well, with an empty string while no language is selected.
  const reportLanguage = useEffectEvent(() => actions.onCommsDaLanguageChanged?.({ language: selectedLanguage }));
  useEffect(() => reportLanguage(), [selectedLanguage]);

  // The date and slot are joined into one string, which is both the answer and the effect's
  // dependency. 'Mon' and '10:00' give 'Mon, 10:00', and a change to either one sends a new
  // answer.
  const text = `${selectedDate}, ${selectedSlot}`;
  // An answer is a list of records, so the slot goes out as a single record with option 0. It is
  // sent on mounting too.
  const answer = useEffectEvent(() => actions.onValueChange?.([{ option: 0, text }]));
  useEffect(() => answer(), [text]);

  // This return has to stay below the hooks, which must run in the same order on every render. The
  // effects above therefore also run while the placeholder is shown.
  if (state.isGetSlotsInProgress || state.loadingFutureAppointments) {
    return (
      <View style={styles.box}>
        <LoadingFields />
      </View>
    );
  }
  // The retry button is tied to a failed request. When the request succeeds but brings no slots,
  // the fields alone say so. Pressing it repeats the refresh made on mounting.
  return (
    <View style={styles.box}>
      <SheetFields
        // The instant call is a step of its own.
        state={{ ...state, category, isIaAvailable: false, iaSelected: false }}
        actions={actions}
        texts={uiConfig.schedule ?? {}}
      />
      {state.hasGetSlotsFailed && (
        <Button variant="secondary" size="md" style={styles.retry} onPress={() => actions.refreshSlots?.()}>
          Try again
        </Button>
      )}
    </View>
  );
}

/**
 * Takes the converted category because the border has the light shade of that category's colour.
 */
const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme, { category }: { category: string }) =>
  StyleSheet.create({
    box: {
      borderWidth: STROKE[2],
      borderColor: COLOR.CATEGORY(category)[100],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    retry: { alignSelf: 'center', marginBottom: SIZE[2] },
  });
