import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { BookAppointmentCardCart } from '.';

const items = (...ids: string[]) => ids.map((id) => ({ id, text: id }));
const consultationCard = {
  call: 'Call',
  typesOfCall: items('video', 'audio'),
  language: 'Language',
  languages: items('hindi', 'english'),
};

function Host() {
  const [details, setDetails] = useState({});
  const data = { isScheduleAppointment: false, consultationCard };
  return <BookAppointmentCardCart data={data} appointmentDetails={details} setAppointmentDetails={setDetails} />;
}

const selected = () => screen.getAllByRole('radio', { checked: true }).map(({ props }) => props.testID);

test('audio and English stand selected at first, and each choice leaves the other alone', async () => {
  await render(<Host />);
  expect(selected()).toEqual(['Call-1', 'Language-1']);
  await fireEvent.press(screen.getByText('hindi'));
  await fireEvent.press(screen.getByText('video'));
  expect(selected()).toEqual(['Call-0', 'Language-0']);
});

test('a record without its choices draws what it has', async () => {
  await render(<BookAppointmentCardCart data={{ isScheduleAppointment: false, notFree: 'Not free?' }} />);
  expect(screen.getByText('Not free?')).toBeOnTheScreen();
});
