import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { transitionAnimation } from '@/lumo/src/utils/transitionAnimation';

import { generateEditStyles } from './ConfirmAppointmentCard.styles';
import { EditIcon } from './icons';
import { CONFIRM_APPOINTMENT_TEST_IDS } from './testIds';

export interface IEditConfirmAppointmentsProps {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  actions?: {
    handleRescheduleAppointment?: () => void;
    handleCancelAppointment?: () => void;
  };
  /** Where the appointment was booked. One that belongs to an order ("O") can't be cancelled by itself. */
  source: string;
}

/** A button with a menu: another time, or no appointment at all. */
export function EditConfirmAppointments({ isOpen, setIsOpen, actions, source }: IEditConfirmAppointmentsProps) {
  const styles = useThemedStyleSheet(generateEditStyles);
  const { COLOR } = useTheme().DLS;

  function toggle() {
    transitionAnimation();
    setIsOpen(!isOpen);
  }
  function cancel() {
    actions?.handleCancelAppointment?.();
    setIsOpen(false);
  }

  return (
    <>
      <CustomPressable style={styles.button} aria-expanded={isOpen} hitSlop={8} onPress={toggle}>
        <EditIcon fillColor={COLOR.PRIMARY[500]} />
        <Typography variant="cta-label-sm" color={COLOR.PRIMARY[500]}>
          Edit
        </Typography>
      </CustomPressable>
      {isOpen && (
        <View testID={CONFIRM_APPOINTMENT_TEST_IDS.EDIT_DROPDOWN} style={styles.menu}>
          <CustomPressable style={styles.entry} onPress={() => actions?.handleRescheduleAppointment?.()}>
            <Typography variant="tag-regular" color={COLOR.TEXT.BRAND_TEXT}>
              Reschedule Appointment
            </Typography>
          </CustomPressable>
          {source.toLowerCase() !== 'o' && (
            <>
              <View style={styles.divider} />
              <CustomPressable style={styles.entry} onPress={cancel}>
                <Typography variant="tag-regular">Cancel</Typography>
              </CustomPressable>
            </>
          )}
        </View>
      )}
    </>
  );
}
