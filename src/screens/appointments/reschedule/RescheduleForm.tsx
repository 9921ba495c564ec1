import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import FallBackScreen from '@/lumo/src/components/common/FallBackScreen';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { checkIsLoggedIn } from '@/session/user';
import { usePendingAppointmentAnalytics } from '@/stores/appointments';
import { getCategory } from '@/utils/consultationCategories';

import { type ISlotDetails, SlotsComponent, useRescheduleAppointment } from '../slots';
import { type LinkedAppointment, useLinkedAppointment } from './useLinkedAppointment';

interface IRescheduleFormProps {
  scheduleToken: string;
  onClose: () => void;
}

function NewSlot({ scheduleToken, appointment, onClose }: IRescheduleFormProps & { appointment: LinkedAppointment }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { state, actions } = useRescheduleAppointment();
  const { onRescheduleSubmit } = usePendingAppointmentAnalytics().actions;
  const [choice, setChoice] = useState<ISlotDetails>();
  const [areSlotsLoading, setAreSlotsLoading] = useState(true);
  const [edition, setEdition] = useState(0);
  // Two presses can fall before the next drawing.
  const isRunning = useRef(false);

  async function reschedule(): Promise<void> {
    if (!choice || isRunning.current) return;
    isRunning.current = true;
    const { pending } = appointment;
    if (pending) onRescheduleSubmit(pending.category ?? 'Hair', choice.language, choice.isIA, choice);
    const { isError } = await actions.rescheduleAppointment({ ...choice, scheduleToken });
    // After a success the sheet can still be pressed while it fades.
    isRunning.current = !isError;
    if (!isError) onClose();
    else if (checkIsLoggedIn()) setEdition(edition + 1);
  }

  return (
    <>
      <SlotsComponent
        shouldDisplayIA
        categories={[getCategory(appointment.category?.toLowerCase())]}
        edition={edition}
        setSlotsDetails={setChoice}
        setIsSlotsLoading={setAreSlotsLoading}
      />
      <View style={styles.footer}>
        <Button
          fullWidth
          label="Reschedule"
          disabled={areSlotsLoading || !(choice?.isIA || choice?.slot)}
          isLoading={state.isRescheduleInProgress}
          onPress={() => void reschedule()}
        />
      </View>
    </>
  );
}

/** Moves the appointment that a schedule token names. */
export function RescheduleForm({ scheduleToken, onClose }: IRescheduleFormProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const { appointment, isLoading, retry } = useLinkedAppointment(scheduleToken);
  return (
    <View style={styles.form}>
      <View style={styles.header}>
        <Typography variant="heading-sm-bold">Pick a new slot</Typography>
        <CustomPressable accessibilityLabel="Close" hitSlop={10} onPress={onClose}>
          <CloseIcon size={SIZE[3.75]} />
        </CustomPressable>
      </View>
      {appointment?.canBeMoved && <NewSlot scheduleToken={scheduleToken} appointment={appointment} onClose={onClose} />}
      {appointment?.canBeMoved === false && (
        <FallBackScreen
          image={imageUrl('warning')}
          title="This appointment can’t be moved"
          text="It is over, was cancelled, or belongs to another phone number."
          CTAlabel="Close"
          actions={{ onClick: onClose }}
        />
      )}
      {!appointment &&
        (isLoading ? (
          <ActivityIndicator accessibilityLabel="Loading" color={COLOR.PRIMARY[500]} style={styles.spinner} />
        ) : (
          <LoadFailure onRetry={retry} />
        ))}
    </View>
  );
}

const generateStyles = ({ DIMENSION, DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    form: { flexShrink: 1, height: DIMENSION.window.height },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: SIZE[2],
      borderBottomWidth: SIZE[0.12],
      borderBottomColor: COLOR.DIVIDERS.LIGHT,
    },
    spinner: { flex: 1 },
    footer: { padding: SIZE[2], borderTopWidth: SIZE[0.12], borderTopColor: COLOR.DIVIDERS.LIGHT },
  });
