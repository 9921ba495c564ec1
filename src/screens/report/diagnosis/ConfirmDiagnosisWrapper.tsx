/*
 * Connects the diagnosis cards to booking, tracking, the health record and the home page's
 * refresh. `ConfirmDiagnosisWrapper` checks the widget's props against a shape, then
 * `ConfirmDiagnosisView` picks the block and the page name. `ConfirmDiagnosis` builds the actions
 * that the cards call. Booking shares one sheet among all cards: it is mounted beside them and
 * toggled by the handler of a step's button.
 */
import { filledText, record } from '@/core/shape';
import { useRawUserStore } from '@/session/user';
import { GenericAppointmentBottomSheet } from '@/shared/appointments/GenericAppointmentBottomSheet';
import { useHomePageRefetch } from '@/stores/app-utilities';
import { type AppointmentSheetState, GET_SLOTS, OTHER, useGenericAppointmentBottomSheet } from '@/stores/appointments';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { CONFIRM_CARD, postEHRData, SELF } from './postEHRData';
import { ProvisionalDiagnosis } from './ProvisionalDiagnosis';
import { provisionalDiagnosis, type ProvisionalDiagnosisData } from './shape';
import { useConfirmDiagnosisSheetNavigation } from './useConfirmDiagnosisSheetNavigation';
import { useConfirmDiagnosisTracking } from './useConfirmDiagnosisTracking';
import type { IDiagnosisActions } from './useDiagnosisSheet';

const widget = record({
  // In a widget tree.
  data: provisionalDiagnosis,
  screen: filledText,
  // On a page that keeps its widgets' data apart.
  widgetData: record({ data: provisionalDiagnosis }),
  page: record({ pageName: filledText }),
});

/** The booking sheet takes the block's texts, for a call right away as for a slot. */
function getModifiedGenericAppointmentState({
  bookAppointmentModalState,
  data,
}: {
  bookAppointmentModalState: AppointmentSheetState;
  data: ProvisionalDiagnosisData;
}): AppointmentSheetState {
  // The title and subtitle are spread last, so they win over the same keys in `uiConfig`; missing
  // ones become empty texts.
  const { title = '', subtitle = '', uiConfig } = data.bookAppointmentData ?? {};
  const texts = { ...uiConfig, sheetTitle: title, sheetSubtitle: subtitle };
  return { ...bookAppointmentModalState, uiConfig: { ia: texts, schedule: texts } };
}

function ConfirmDiagnosis({ data, screen }: { data: ProvisionalDiagnosisData; screen: string }) {
  // Called once for the block, so its state serves whichever card asks for a doctor. Without
  // categories of its own the block books under 'is_hc'.
  const [bookAppointmentModalState, bookingActions] = useGenericAppointmentBottomSheet({
    fetchSlotsUsing: GET_SLOTS,
    rxCategories: data.rxCategories ?? ['is_hc'],
    fromScreen: OTHER,
  });
  // The toggle is handed over so that a DOCTOR_APPOINTMENT button can bring up the booking sheet.
  const { handleCtaPress } = useConfirmDiagnosisSheetNavigation(bookingActions.onToggleBottomSheet);
  const { triggerCardViewedEvent, triggerCardClickedEvent } = useConfirmDiagnosisTracking({ screen });
  const { setHomeRefetch } = useHomePageRefetch();

  const actions: IDiagnosisActions = {
    handleCtaPress,
    onCardVisible: triggerCardViewedEvent,
    onCardPress(diagnosis) {
      triggerCardClickedEvent(diagnosis);
      // Not awaited: `postEHRData` swallows its failures, so a press never waits for the record or
      // breaks on it.
      void postEHRData({ ...diagnosis, type: SELF, source: CONFIRM_CARD });
    },
    onConfirmDiagnosis: () => setHomeRefetch(true),
  };
  return (
    <>
      <ProvisionalDiagnosis data={data} actions={actions} />
      <GenericAppointmentBottomSheet
        state={getModifiedGenericAppointmentState({ bookAppointmentModalState, data })}
        actions={bookingActions}
      />
    </>
  );
}

/** Lets a customer confirm a provisional diagnosis, and go on to products or a doctor. */
export const ConfirmDiagnosisWrapper = behindShape(widget, ConfirmDiagnosisView);

/**
 * Has to stay a function declaration: `behindShape` receives it above, while the module loads,
 * when a const defined here would not be initialised yet.
 */
function ConfirmDiagnosisView({ data, screen = 'Home', widgetData, page }: WidgetProps<typeof widget>) {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  // Returns before `ConfirmDiagnosis` is mounted, so for a guest none of its hooks run, the one
  // for slots included.
  if (!isLoggedIn) return null;
  // `widgetData` wins if both places hold a block. The fallback page name differs by place: 'Shop'
  // here, 'Home' for a block passed as `data`.
  if (widgetData?.data) return <ConfirmDiagnosis data={widgetData.data} screen={page?.pageName ?? 'Shop'} />;
  return data ? <ConfirmDiagnosis data={data} screen={screen} /> : null;
}
