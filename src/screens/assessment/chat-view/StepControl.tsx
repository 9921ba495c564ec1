import { useEffect, useRef } from 'react';

import { getShouldHideNextButtonFlag, type IAnswerRecord } from '@/stores/form-questions';

import { UploadImageDA } from '../photos/UploadImageDA';
import { BookAppointment } from './BookAppointment';
import { useChatBoxContext } from './chatContext';
import { DatePickerWrapper } from './DatePickerWrapper';
import { HeightPicker } from './HeightPicker';
import { OptionsList } from './options/OptionsList';
import { getOptionUiType } from './stepRules';
import type { IStepProps } from './types';

/**
 * Some controls hand on a value as they appear. On a step that is sent at once, that would repeat an answer that has
 * failed, or that the customer has just undone, so there it is dropped.
 */
function useAnswer({ state: { instance, index, isReopened }, actions }: IStepProps) {
  // The control's effects run before this one.
  const hasAppeared = useRef(false);
  useEffect(() => {
    hasAppeared.current = true;
    return () => {
      hasAppeared.current = false;
    };
  }, []);

  return (records: readonly IAnswerRecord[]) => {
    if (isReopened && !hasAppeared.current && getShouldHideNextButtonFlag(instance)) return;
    actions.onOptionSelectedWrapperFunction?.(records, index);
  };
}

/** What the customer answers the current step with. */
export function StepControl({ state, actions }: IStepProps) {
  const { uiType, input, options, option = 1 } = state.instance;
  const { heightWheelsRef, ...context } = useChatBoxContext();
  const onValueChange = useAnswer({ state, actions });

  switch (getOptionUiType(uiType, input)) {
    case 'OPTIONS_LIST':
      return (
        <OptionsList
          values={state.selectedIds}
          uiType={uiType}
          options={options}
          multiSelect={input === 'checkbox'}
          selectedCategory={context.actualCategory}
          getCategoryFromAppointmentCategory={actions.getCategoryFromAppointmentCategory}
          onValueChange={onValueChange}
          onCategorySelect={actions.onCategorySelect}
          onRxCategoryChange={actions.bsActions?.onRxCategoryChange}
          onCategorySelectionViewed={actions.onSelfAssessmentCategorySelectionViewed}
        />
      );
    case 'HEIGHT_SELECTION':
      return (
        <HeightPicker
          ref={heightWheelsRef}
          state={{ ...context.heightConfig, selectedHeightData: context.selectedHeightData }}
          actions={{ onHeightChange: onValueChange, setSelectedHeightData: context.setSelectedHeightData }}
        />
      );
    case 'DATE_SELECTION':
      return (
        <DatePickerWrapper
          state={{ selectedDateData: context.selectedDateData }}
          actions={{ onValueChange, setSelectedDateData: context.setSelectedDateData }}
        />
      );
    case 'SCHEDULE_APPOINTMENT': {
      const { onCommsDaBottomSheetOpen, onCommsDaLanguageChanged } = context;
      return (
        <BookAppointment
          state={{ category: state.selectedCategory, ...state.bsState }}
          actions={{ ...actions.bsActions, onCommsDaBottomSheetOpen, onCommsDaLanguageChanged, onValueChange }}
        />
      );
    }
    case 'IMAGE_UPLOAD': {
      const texts = context.imageUploadComponentState?.imageUploadData;
      return (
        <UploadImageDA
          state={{
            option,
            category: context.actualCategory,
            ...context.imageUploadComponentState,
            whatToUploadBottomSheetText: texts?.uploadImagesScreenData?.whatToUploadBottomSheetText,
            whatToUploadBottomSheetData: texts?.whatToUploadBottomSheetData,
          }}
          actions={{ onValueChange, ...context.imageUploadComponentActions }}
        />
      );
    }
    default:
      return null;
  }
}
