import type { IActionTable } from '@/actions/actionTable';
import { clearAppointmentDetails } from '@/stores/appointments';

export const actions: IActionTable = { CLEAR_APPOINTMENT_DETAILS_CONTEXT: clearAppointmentDetails };
