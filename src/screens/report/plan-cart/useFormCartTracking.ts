import { EVENT_MAP, reporterOf } from '@/utils/analytics';

const tracking = {
  onFormPlanViewed: reporterOf(EVENT_MAP.FORM_PLAN_VIEWED),
  onFormPlanProductRemoved: reporterOf(EVENT_MAP.FORM_PLAN_PRODUCT_REMOVED),
  onFormPlanATC: reporterOf(EVENT_MAP.FORM_PLAN_ATC),
  onFormPlanAppointmentCardShown: reporterOf(EVENT_MAP.FORM_PLAN_APPOINTMENT_CARD_SHOWN),
  onFormPlanPlaceOrderClicked: reporterOf(EVENT_MAP.FORM_PLAN_PLACE_ORDER_CLICKED),
  onFormPlanPrescriptionViewed: reporterOf(EVENT_MAP.FORM_PRESCRIPTION_VIEWED),
};

export const useFormCartTracking = () => tracking;
