import { ConfirmAppointmentCardWrapper } from '@/shared/appointments/ConfirmAppointmentCardWrapper';
import type { IWidgetTable } from '@/widgets/widgetTable';

export const widgets: IWidgetTable = {
  IMAGE_UPLOAD: () => ConfirmAppointmentCardWrapper,
};

export const commonWidgets: IWidgetTable = {
  IMAGE_UPLOAD: () => ConfirmAppointmentCardWrapper,
};
