import { fireEvent, render, screen } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';

import { MiniInfoBannerItem } from '@/shared/appointments/MiniInfoBanner';

import { consultInfoBanner } from '../../../../backend/data/consulting/consultInfoBanner';
import { docConsultCard } from '../../../../backend/data/home/docConsultCard';
import { DocConsultCard } from './DocConsultCard';
import { DoctorConsultation } from './DoctorConsultation';
import { PastAppointmentsList } from './PastAppointmentsList';

const OFF = { isVisible: false };

test.each<[object, boolean | undefined, boolean]>([
  [OFF, undefined, false],
  [{ newUser: OFF, repeatUser: OFF }, undefined, true],
  [{ repeatUser: OFF }, true, true],
  [{ newUser: OFF }, true, false],
  [{ newUser: OFF }, false, true],
  [{ repeatUser: null }, false, false],
  [{ repeatUser: {} }, false, false],
])('the doctor card with %j and isNewUser %j shows: %j', async (config, isNewUser, isShown) => {
  await render(<DocConsultCard config={config} dynamicState={{ isNewUser }} />);
  expect(screen.queryByText('Talk to Doctor Now') !== null).toBe(isShown);
});

test.each([
  [
    'DocConsultCard',
    <DocConsultCard key="" {...docConsultCard('http://stand.in').data.props} cta={{ label: 'Call' }} />,
  ],
  [
    'DoctorConsultation',
    <DoctorConsultation key="" data={{ title: 'A', text: 'B', ctaBtnText: 'C', image: 'http://d' }} />,
  ],
  ['MiniInfoBannerItem', <MiniInfoBannerItem key="" {...consultInfoBanner('http://stand.in').infoItem} />],
])('%s shows whatever a page sends', async (_, sample) => {
  expect(await faultsWhenSpoilt(sample)).toEqual([]);
});

test.each([
  [{ bookingAllowed: true, prescriptionExists: true }, 'View', 'viewPrescription', true],
  [{ bookingAllowed: true, rescheduledAllowed: true }, 'Move', 'reschedule', false],
])('a past appointment with %j offers "%s"', async (appointmentDetails, ctaLabel, action, isCompleted) => {
  const appointment = { doctor: { name: 'Dr. Rao' }, appointmentDetails };
  const actions = { onCTAClicked: jest.fn(), onKnowMoreClicked: jest.fn() };
  await render(
    <PastAppointmentsList
      pastAppointments={[appointment, {}]}
      ctaLabels={{ ctaApptCompletedLabel: 'View', ctaApptNotCompletedLabel: 'Move' }}
      displayIA={{ forBookAgain: true }}
      actions={actions}
    />,
  );
  await fireEvent.press(screen.getByText(ctaLabel));
  expect(actions.onCTAClicked).toHaveBeenCalledWith({ ...appointment, action, isDisplayIA: isCompleted });

  await fireEvent.press(screen.getByLabelText('More options'));
  const knowMore = await screen.findByText('Know More');
  expect(screen.queryByText('Book Again') !== null).toBe(isCompleted);
  await fireEvent.press(knowMore);
  expect(actions.onKnowMoreClicked).toHaveBeenCalledWith({ ...appointment, ctaLabel, isDisplayIA: isCompleted });
});
