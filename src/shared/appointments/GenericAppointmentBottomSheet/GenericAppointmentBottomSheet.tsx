import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { AppointmentSheetActions, AppointmentSheetModeConfig, AppointmentSheetState } from '@/stores/appointments';

import { uiConfigData } from './defaultTexts';
import { CallIcon } from './icons';
import { LoadingFields, SheetFields } from './SheetFields';
import { sheetStyles } from './styles';

export interface IGenericAppointmentSheetProps {
  state?: Partial<AppointmentSheetState>;
  actions?: Partial<AppointmentSheetActions>;
}

function ConfirmLabel({ showSaveChangesButton, isMove }: Partial<AppointmentSheetState>) {
  const { TAG } = useTheme().DLS.COLOR;
  if (showSaveChangesButton) return 'Save Changes';
  if (isMove) return 'Reschedule';
  return (
    <>
      Book{' '}
      <Typography variant="body-base-bold" color={TAG.HIGHLIGHTED_TAG_BACKGROUND}>
        Free
      </Typography>{' '}
      Consult
    </>
  );
}

function ConfirmButton({ state = {}, actions = {} }: IGenericAppointmentSheetProps) {
  const { showSaveChangesButton, showBookConsultationCta, isButtonDisabled = true } = state;
  const styles = useThemedStyleSheet(sheetStyles, {});
  const { NEUTRALS } = useTheme().DLS.COLOR;
  if (!showSaveChangesButton && !showBookConsultationCta) return null;

  const confirm = showSaveChangesButton ? actions.onSaveChangesClick : actions.onBookConsultationClick;
  return (
    <CustomPressable
      disabled={isButtonDisabled}
      style={[styles.button, isButtonDisabled && styles.disabled]}
      onPress={() => confirm?.()}
    >
      {!showSaveChangesButton && <CallIcon />}
      <Typography variant="body-base-bold" color={NEUTRALS.WHITE}>
        <ConfirmLabel {...state} />
      </Typography>
    </CustomPressable>
  );
}

/** Where a customer picks a consultation: a language, and a slot or a call right away. */
export function GenericAppointmentBottomSheet({ state = {}, actions = {} }: IGenericAppointmentSheetProps) {
  const { iaSelected = true, isIaAvailable = false, category = 'skin', uiConfig = uiConfigData } = state;
  const { onToggleIaSelected, onToggleBottomSheet } = actions;
  const styles = useThemedStyleSheet(sheetStyles, { category });
  const { COLOR } = useTheme().DLS;

  // The sheet opens on the instant call where there is one, unless that would give up a booked slot. After that the
  // switch is the customer's.
  const align = useEffectEvent(() => {
    if ((isIaAvailable && !state.isMove) !== iaSelected) onToggleIaSelected?.();
  });
  useEffect(() => align(), [isIaAvailable, onToggleIaSelected]);

  const texts: AppointmentSheetModeConfig = (iaSelected ? uiConfig.ia : uiConfig.schedule) ?? {};
  const hasHeading = Boolean(texts.sheetTitle || texts.sheetSubtitle);

  return (
    <BaseBottomSheet
      visible={state.isBottomSheetVisible}
      onBackButtonPress={onToggleBottomSheet}
      onBackdropPress={onToggleBottomSheet}
    >
      <ScrollView>
        {hasHeading && (
          <View style={styles.heading}>
            <Typography variant="heading-sm-bold" style={styles.centred}>
              {texts.sheetTitle}
            </Typography>
            <Typography variant="tag-regular" color={COLOR.SUCCESS[500]} style={styles.centred}>
              {texts.sheetSubtitle}
            </Typography>
          </View>
        )}
        <View style={[styles.card, hasHeading && styles.cardUnderHeading]}>
          <View style={styles.header}>
            <Typography variant="body-base-bold" color={COLOR.CATEGORY(category)[400]} style={styles.title}>
              {texts.title}
            </Typography>
            <View style={styles.band}>
              <Typography variant="x-small" color={COLOR.NEUTRALS.WHITE}>
                {texts.subTitle}
              </Typography>
            </View>
            <OptimizedImage
              source={{ uri: texts.doctorImage }}
              viewWidth="HALF"
              resizeMode="contain"
              style={styles.doctor}
            />
          </View>
          {state.isGetSlotsInProgress || state.loadingFutureAppointments ? (
            <LoadingFields />
          ) : (
            <SheetFields state={{ ...state, iaSelected, category }} actions={actions} texts={texts} />
          )}
        </View>
      </ScrollView>
      <ConfirmButton state={state} actions={actions} />
    </BaseBottomSheet>
  );
}
