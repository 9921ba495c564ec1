/*
 * Shows the doctor and appointment cards as gallery samples, filled with fixed data. Presses are
 * answered with a toast that names the button, so a card's callbacks can be tried without a
 * booking behind them. The prescription viewer is the exception: it gets its file and its
 * callbacks from a hook, and a pair of buttons picks which document it opens. Samples that need
 * theme colours or state are components with hooks of their own, and the chapter at the end lists
 * them all.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { iconUrl, imageUrl, ORIGINS } from '@/config/origins';
import { toast } from '@/core/toast';
import Button from '@/lumo/src/components/common/Button';
import { useTheme } from '@/lumo/src/theme';
import { AppointmentInChat } from '@/screens/appointments/cards/AppointmentInChat';
import { ConsultationCard } from '@/screens/appointments/cards/ConsultationCard';
import { ConsultInfoBanner } from '@/screens/appointments/cards/ConsultInfoBanner';
import { ConsultSpecialist } from '@/screens/appointments/cards/ConsultSpecialist';
import { DiagnosisReport } from '@/screens/appointments/cards/DiagnosisReport';
import { DocConsultCard } from '@/screens/appointments/cards/DocConsultCard';
import { DocProfileInfoCard } from '@/screens/appointments/cards/DocProfileInfoCard';
import { DoctorConsultation } from '@/screens/appointments/cards/DoctorConsultation';
import { PastAppointmentsList } from '@/screens/appointments/cards/PastAppointmentsList';
import { DownloadPrescription } from '@/shared/appointments/DownloadPrescription';
import { useDownloadPrescriptionHook } from '@/shared/appointments/useDownloadPrescriptionHook';

import type { IChapter } from '../../types';

/**
 * Returns a handler instead of showing the toast itself. say('Know More') runs during rendering,
 * and the toast appears once the card calls what it got back.
 */
const say = (what: string) => () => toast('success', what);

/**
 * Shared by the first past appointment and the profile card, so a change here shows in both
 * samples.
 */
const DOCTOR = { name: 'Dr. Ananya Rao', image: imageUrl('doctor'), rating: '4.8', qualifications: 'MBBS, MD' };

function Viewer({ name }: { name: string }) {
  // The name becomes part of the address: 'sample' gives /prescriptions/sample.pdf under the site
  // origin. The hook holds the file, and the viewer's download, load and error events go back to
  // it under slightly different names.
  const { state, actions } = useDownloadPrescriptionHook(`${ORIGINS.site}/prescriptions/${name}.pdf`);
  return (
    <View style={{ height: 420 }}>
      <DownloadPrescription
        file={state.file}
        actions={{
          onDownloadPrescriptionClicked: actions.handleOnDownloadPrescription,
          onPdfLoadComplete: actions.handleOnPdfLoadComplete,
          onErrorLoadingPdf: actions.handleOnErrorLoadingPdf,
        }}
      />
    </View>
  );
}

function Viewers() {
  // No viewer is mounted while the name is falsy. The name is also the viewer's key, so going from
  // 'sample' to 'missing' unmounts the old viewer and starts the hook afresh, and an error or a
  // loaded file can't carry over. Pressing the same button twice changes nothing.
  const [name, setName] = useState('');
  return (
    <>
      <Button onPress={() => setName('sample')}>View a prescription</Button>
      <Button onPress={() => setName('missing')}>View a missing file</Button>
      {!!name && <Viewer key={name} name={name} />}
    </>
  );
}

/**
 * The wrapper runs horizontally because React Native warns about a virtualized list inside a plain
 * scroll view of the same direction. Its own scrolling is off, and the column direction keeps the
 * content stacked downwards. The second doctor has no image, which gives doctorPlaceholder a case
 * to cover.
 */
const PastAppointments = () => (
  // The gallery's page scrolls the same way as the list.
  <ScrollView horizontal scrollEnabled={false} contentContainerStyle={{ flex: 1, flexDirection: 'column' }}>
    <PastAppointmentsList
      pastAppointments={[
        { doctor: DOCTOR, appointmentDetails: { id: '1', bookingAllowed: true, prescriptionExists: true } },
        { doctor: { name: 'Dr. Kavita Iyer' }, appointmentDetails: { id: '2', rescheduledAllowed: true } },
      ]}
      doctorPlaceholder={imageUrl('doctor')}
      ctaLabels={{ ctaApptCompletedLabel: 'View Prescription', ctaApptNotCompletedLabel: 'Reschedule' }}
      bannerDetails={{ bannerImage: imageUrl('close-red'), bannerText: 'The doctor could not reach you' }}
      actions={{
        // The default covers a press that carries no action, so the toast is still given a string.
        onCTAClicked: ({ action = '' }) => toast('success', action),
        onKnowMoreClicked: say('Know More'),
        onBookAgainClicked: say('Book Again'),
      }}
    />
  </ScrollView>
);

const InChat = () => (
  <AppointmentInChat
    image={iconUrl('arrived')}
    title="Your appointment"
    appointmentDate="Date"
    date="05 January"
    appointmentTime="Time"
    time="10:00 AM"
  />
);

/**
 * The two pieces of advice differ in form: the first has an image and the second has none.
 */
const Report = () => (
  <DiagnosisReport
    heading="Chance of regrowth"
    diagnosisSection={{ diagnosisHeading: 'Diagnosis', diagnosisText: 'Early hair loss. The roots are still alive.' }}
    adviceSection={{
      adviceHeading: 'Advice',
      data: [
        {
          image: iconUrl('prescription'),
          title: 'Every evening',
          text: 'One millilitre of the serum, on a dry scalp.',
        },
        { title: 'Sleep', text: 'Seven hours a night.' },
      ],
    }}
  />
);

const TalkToDoctor = () => (
  <DocConsultCard
    image={imageUrl('doctor-cut-out')}
    title="Not sure yet?"
    highlightedTitle="Ask a doctor"
    highLightedText="Private, "
    text="and in your language"
    actions={{ onTalkToDoctorNow: say('Talk to a doctor') }}
  />
);

const Consultation = () => (
  <DoctorConsultation
    data={{
      title: 'Talk to a doctor',
      text: 'Ten minutes on the phone',
      ctaBtnText: 'Consult now',
      image: imageUrl('doctor-cut-out'),
    }}
    actions={{ onConsultNowClicked: say('Consult now') }}
  />
);

/**
 * The spread hands over name, image, rating and qualifications. Props written after it would win
 * over a DOCTOR field of the same name, so the order matters if one is added.
 */
const Profile = () => (
  <DocProfileInfoCard {...DOCTOR} education="MBBS, MD" description="She has treated hair and skin for twelve years." />
);

const Steps = () => (
  <ConsultationCard
    data={[
      { image: iconUrl('edit'), title: 'Book', subtext: 'Pick a slot that suits you' },
      { image: iconUrl('arrived'), title: 'Talk', subtext: 'The doctor calls you' },
      { image: iconUrl('prescription'), title: 'Begin', subtext: 'Your prescription is in the app' },
    ]}
  />
);

/**
 * A component rather than a plain element, since the label colour comes from the theme hook. The
 * second entry leaves out displayImage and image and sets its own top margin, while the separate
 * item changes only its label colour.
 */
function InfoBanner() {
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <ConsultInfoBanner
      data={[
        { displayImage: true, image: iconUrl('arrived'), label: 'The doctor calls you on your number' },
        { label: 'Keep your last reports at hand', config: { styleContainer: { marginTop: '10px' } } },
      ]}
      item={{ label: 'The consultation is free', config: { styleLabel: { labelColor: WHITE } } }}
    />
  );
}

function Specialist() {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <View style={{ paddingTop: SIZE[2] }}>
      <ConsultSpecialist
        title="Consult a specialist"
        backgroundColor={COLOR.PRIMARY[500]}
        info={['A plan that is yours alone', 'Free follow-up calls']}
      />
    </View>
  );
}

/**
 * Samples hold references to components, not elements, so their hooks run when a sample is
 * rendered and not when this module loads.
 */
export const consultationCards: IChapter = {
  title: 'Doctors',
  samples: [
    { title: 'DownloadPrescription', Component: Viewers },
    { title: 'PastAppointmentsList, PastAppointment', Component: PastAppointments },
    { title: 'AppointmentInChat', Component: InChat },
    { title: 'DiagnosisReport', Component: Report },
    { title: 'DocConsultCard', Component: TalkToDoctor },
    { title: 'DoctorConsultation', Component: Consultation },
    { title: 'DocProfileInfoCard', Component: Profile },
    { title: 'ConsultationCard', Component: Steps },
    { title: 'ConsultInfoBanner, MiniInfoBannerItem', Component: InfoBanner },
    { title: 'ConsultSpecialist', Component: Specialist },
  ],
};
