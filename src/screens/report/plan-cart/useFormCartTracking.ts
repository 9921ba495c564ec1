import { analytics, EVENT_MAP } from '@/utils/analytics';

const send = (event: string) => (properties: object) => analytics.trigger(event, properties);

const tracking = {
  onFormPlanViewed: send(EVENT_MAP.FORM_PLAN_VIEWED),
  onFormPlanProductRemoved: send(EVENT_MAP.FORM_PLAN_PRODUCT_REMOVED),
  onFormPlanATC: send(EVENT_MAP.FORM_PLAN_ATC),
  onFormPlanAppointmentCardShown: send(EVENT_MAP.FORM_PLAN_APPOINTMENT_CARD_SHOWN),
  onFormPlanPlaceOrderClicked: send(EVENT_MAP.FORM_PLAN_PLACE_ORDER_CLICKED),
  onFormPlanPrescriptionViewed: send(EVENT_MAP.FORM_PRESCRIPTION_VIEWED),
};

export const useFormCartTracking = () => tracking;
