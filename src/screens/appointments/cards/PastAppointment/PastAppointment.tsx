import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { CTA, DoctorDetails, InfoBanner } from './parts';
import type { IPastAppointmentProps } from './types';
import { usePastAppointment } from './usePastAppointment';

/** An appointment whose time is over. What follows a press is the screen's business. */
export function PastAppointment(props: IPastAppointmentProps) {
  const { data, ctaLabels, bannerDetails, doctorPlaceholder } = props;
  const { rescheduledAllowed, prescriptionExists } = data?.appointmentDetails ?? {};
  const { state, actions } = usePastAppointment(props);
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.card}>
      {data?.doctor && (
        <DoctorDetails doctorDetails={data.doctor} menu={state.menu} doctorPlaceholder={doctorPlaceholder} />
      )}
      {rescheduledAllowed && (
        <>
          <InfoBanner {...bannerDetails} />
          <CTA
            ctaLabel={ctaLabels?.ctaApptNotCompletedLabel}
            handleOnCtaClick={() => actions.handleOnCtaClick({ action: 'reschedule' })}
          />
        </>
      )}
      {prescriptionExists && (
        <CTA
          ctaLabel={ctaLabels?.ctaApptCompletedLabel}
          handleOnCtaClick={() => actions.handleOnCtaClick({ action: 'viewPrescription' })}
        />
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: {
      gap: SIZE[1.5],
      width: '100%',
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
  });
