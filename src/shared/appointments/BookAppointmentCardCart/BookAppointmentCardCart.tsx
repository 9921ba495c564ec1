import { StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { type AppointmentDetailsType, CallChoiceBox, DARK_BLUE } from '@/shared/appointments/CallChoiceBox';
import type { SliderItem } from '@/shared/appointments/SelectAvailableSlider';

export interface ConsultationCardData {
  title?: string;
  subTitle?: string;
  /** The card only leads to the slots, by a button with the label `scheduleApppointment`. */
  isScheduleAppointment?: boolean;
  scheduleApppointment?: string;
  title1?: string;
  consultationCard?: {
    title?: string;
    call?: string;
    typesOfCall?: readonly SliderItem[];
    language?: string;
    languages?: readonly SliderItem[];
  };
  /** A line that leads to the slots. */
  notFree?: string;
  noteText1?: string;
  noteText2?: string;
}

type Details = Partial<AppointmentDetailsType>;

export interface BookAppointmentCardCartProps {
  data?: ConsultationCardData;
  appointmentDetails?: Details;
  setAppointmentDetails?: (update: (previous?: Details) => Details) => void;
  onCallClick?: (typeOfCall: string) => void;
  onLanguageClick?: (language: string) => void;
  onScheduleAppointment?: () => void;
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { gap: SIZE[1.5], padding: SIZE[2], backgroundColor: COLOR.NEUTRALS.WHITE },
    button: { alignItems: 'center', padding: SIZE[1.5], borderRadius: BORDER_RADIUS[1], backgroundColor: DARK_BLUE },
    buttonLabel: { color: COLOR.NEUTRALS.WHITE },
    fullWidth: { minWidth: '100%' },
    language: { borderColor: 'rgba(255, 255, 255, 0.1)' },
    notFree: { color: '#5194D1' },
  });

/** Offers a call right away, and the way to the slots. */
export function BookAppointmentCardCart({ data = {}, appointmentDetails, ...on }: BookAppointmentCardCartProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { isScheduleAppointment = true, consultationCard: box } = data;
  const schedule = () => on.onScheduleAppointment?.();

  function chooseCall(typeOfCall: string): void {
    on.onCallClick?.(typeOfCall);
    on.setAppointmentDetails?.((previous) => ({ ...previous, typeOfCall }));
  }
  function chooseLanguage(language: string): void {
    on.onLanguageClick?.(language);
    on.setAppointmentDetails?.((previous) => ({ ...previous, language }));
  }

  return (
    <View style={styles.card}>
      {!!data.title && <Typography variant="heading-md-bold">{data.title}</Typography>}
      {!!data.subTitle && <Typography variant="body-base-regular">{data.subTitle}</Typography>}
      {isScheduleAppointment ? (
        <CustomPressable style={styles.button} onPress={schedule}>
          <Typography variant="cta-label-lg" style={styles.buttonLabel}>
            {data.scheduleApppointment}
          </Typography>
        </CustomPressable>
      ) : (
        <>
          {!!data.title1 && <Typography variant="subheading-regular">{data.title1}</Typography>}
          {box && (
            <CallChoiceBox
              title={box.title}
              chosen={appointmentDetails}
              call={{ title: box.call, data: box.typesOfCall, flatListStyle: styles.fullWidth, onChange: chooseCall }}
              language={{
                title: box.language,
                data: box.languages,
                itemStyle: styles.language,
                onChange: chooseLanguage,
              }}
            />
          )}
          {!!data.notFree && (
            <CustomPressable hitSlop={10} onPress={schedule}>
              <Typography variant="body-base-bold" style={styles.notFree}>
                {data.notFree}
              </Typography>
            </CustomPressable>
          )}
        </>
      )}
      {!!data.noteText1 && <Typography variant="x-small">{data.noteText1}</Typography>}
      {!!data.noteText2 && <Typography variant="x-small">{data.noteText2}</Typography>}
    </View>
  );
}
