import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { list, record } from '@/core/shape';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import Loading from '@/lumo/src/components/common/Loading';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { BookAppointmentCardCart } from '@/shared/appointments/BookAppointmentCardCart';
import type { AppointmentDetailsType } from '@/shared/appointments/CallChoiceBox';
import { miniInfoBannerItem } from '@/shared/appointments/MiniInfoBanner';

import { ConsultInfoBanner } from '../cards/ConsultInfoBanner';
import { LANGUAGE_DATA } from './iAData';
import { SelectDoctor } from './SelectDoctor';
import { SliderSelectAvailable } from './SliderSelectAvailable';
import { ANY_EXPERT, chooseDoctor, chooseSlot, type ISlotSelection } from './slotChoice';
import { SlotRow } from './SlotRow';
import { useInitialAssessment } from './useInitialAssessment';
import { useSlotAnswer } from './useSlotAnswer';
import { useSlotsBack } from './useSlotsBack';

export interface ISlotDetails extends ISlotSelection {
  /** Its name; "" while none is highlighted, which leaves an appointment's own. */
  language: string;
  /** "" for any expert. */
  doctorId: string;
  /** A call right away, in place of the slot. */
  isIA: boolean;
  /** There is no slot yet, or a language was the last thing picked. */
  buttonVisible: boolean;
}

interface ISlotsComponentProps {
  /** Whether a call right away may be offered. */
  shouldDisplayIA?: boolean;
  categories?: readonly string[];
  /** The host counts it up when the slots on show may be out of date. What is still free stays picked. */
  edition?: number;
  setSlotsDetails?: (details: ISlotDetails) => void;
  setIsSlotsLoading?: (isLoading: boolean) => void;
}

const infoBanner = record({ data: list(miniInfoBannerItem), infoItem: miniInfoBannerItem });

/** Lets the customer pick a doctor, a language and a slot, or a call right away. Its host books the choice. */
export function SlotsComponent({
  shouldDisplayIA = false,
  categories = [],
  edition = 0,
  ...host
}: ISlotsComponentProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { answer, isLoading, retry } = useSlotAnswer(categories, edition);
  const instantCard = useInitialAssessment().state.initialData?.consultationCard;
  const [pickedDoctorId, setPickedDoctorId] = useState<string>();
  const [picked, setPicked] = useState<ISlotSelection>({});
  const [call, setCall] = useState<Partial<AppointmentDetailsType>>({});
  const [isLanguageLast, setIsLanguageLast] = useState(false);
  const [hasLeftInstantCard, setHasLeftInstantCard] = useState(false);
  useSlotsBack();

  const isIA = shouldDisplayIA && answer?.isIAAvailable === true && !hasLeftInstantCard;
  const { doctorId, dates } = chooseDoctor(answer?.selectDoctor?.data, pickedDoctorId);
  const { selection } = chooseSlot(dates, picked);
  const { date, time, slot } = selection;
  const language = LANGUAGE_DATA.find(({ id }) => id === call.language)?.text ?? '';
  const buttonVisible = isLanguageLast || date === undefined;
  const banner = infoBanner(answer?.consultInfoBanner);

  const tellChoice = useEffectEvent((details: ISlotDetails) => host.setSlotsDetails?.(details));
  useEffect(() => {
    tellChoice({ date, time, slot, language, doctorId: doctorId === ANY_EXPERT ? '' : doctorId, isIA, buttonVisible });
  }, [date, time, slot, language, doctorId, isIA, buttonVisible]);
  const tellLoading = useEffectEvent((isUnderWay: boolean) => host.setIsSlotsLoading?.(isUnderWay));
  useEffect(() => {
    tellLoading(isLoading);
  }, [isLoading]);

  function pickDoctor(id = ANY_EXPERT): void {
    if (id === doctorId) return;
    setPickedDoctorId(id);
    setPicked({});
    setIsLanguageLast(false);
  }

  function pickLanguage(id: string): void {
    setCall({ ...call, language: id });
    setIsLanguageLast(true);
  }

  const { typesOfCall, languages } = instantCard?.consultationCard ?? {};
  const firstChoice = { typeOfCall: typesOfCall?.[0]?.id, language: languages?.[0]?.id };

  function content() {
    if (!answer) return !isLoading && <LoadFailure onRetry={retry} />;
    if (isIA) {
      return (
        instantCard && (
          <ScrollView>
            <BookAppointmentCardCart
              data={instantCard}
              appointmentDetails={{ ...firstChoice, ...call }}
              setAppointmentDetails={setCall}
              onScheduleAppointment={() => setHasLeftInstantCard(true)}
            />
          </ScrollView>
        )
      );
    }
    return (
      <ScrollView contentContainerStyle={styles.pickers}>
        <SelectDoctor {...answer.selectDoctor} selectedDoctorId={doctorId} onChangeValue={pickDoctor} />
        <SlotRow title="Select Language" data={LANGUAGE_DATA} activeKey={call.language} onChange={pickLanguage} />
        <SliderSelectAvailable
          key={doctorId}
          slots={{ data: dates }}
          selectedId={selection}
          setSelectedId={setPicked}
          setButtonVisible={setIsLanguageLast}
        />
        <ConsultInfoBanner data={banner?.data} item={banner?.infoItem} />
      </ScrollView>
    );
  }

  return (
    <View style={styles.box}>
      {content()}
      <Loading isLoading={isLoading} mayLeave />
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    box: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    pickers: { gap: SIZE[2], paddingVertical: SIZE[2] },
  });
