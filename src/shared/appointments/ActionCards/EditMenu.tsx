import { MenuDivider, PopupMenu } from '@/lumo/src/components/common/CustomMaterialMenu';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { EditHollowIcon } from './EditHollowIcon';
import { generateStyles } from './styles';

interface IEditMenuProps {
  /** The appointment is being changed already. */
  isBusy: boolean;
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
  onReschedule: () => void;
  /** Without it the menu doesn't offer to cancel. */
  onCancel?: () => void;
}

/** The menu lies over the whole screen, so that no row of cards cuts it off and a tap anywhere else closes it. */
export function EditMenu({ isBusy, isOpen, onOpen, onClose, onReschedule, onCancel }: IEditMenuProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const button = (
    <CustomPressable
      testID="editAppointmentCta"
      aria-busy={isBusy}
      aria-expanded={isOpen}
      hitSlop={SIZE[1]}
      style={[styles.row, styles.edit]}
      onPress={() => !isBusy && onOpen()}
    >
      <EditHollowIcon />
      <Typography variant="body-base-bold" color={COLOR.PRIMARY[500]}>
        Edit
      </Typography>
    </CustomPressable>
  );
  // A menu that fades out can still be pressed.
  const whileOpen = (choose: () => void) => () => isOpen && choose();
  return (
    <PopupMenu visible={isOpen} anchor={button} onRequestClose={onClose}>
      <CustomPressable
        testID="rescheduleAppointment"
        accessibilityRole="menuitem"
        style={styles.menuItem}
        onPress={whileOpen(onReschedule)}
      >
        <Typography variant="subheading-bold">Reschedule Appointment</Typography>
      </CustomPressable>
      {onCancel && (
        <>
          <MenuDivider />
          <CustomPressable
            testID="cancelAppointment"
            accessibilityRole="menuitem"
            style={styles.menuItem}
            onPress={whileOpen(onCancel)}
          >
            <Typography variant="subheading-light">Cancel Appointment</Typography>
          </CustomPressable>
        </>
      )}
    </PopupMenu>
  );
}
