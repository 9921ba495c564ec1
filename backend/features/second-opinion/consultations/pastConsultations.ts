/*
 * Gives a new back end three finished consultations with their prescriptions and chats. The
 * samples hold ids and offsets; the loop looks up the people behind the ids, counts the dates back
 * from now, adds the record to the shared store and then posts its talk. The record has to come
 * first, because the chat users and messages are made from it.
 */
import { newCustomers } from '../../../customers.ts';
import { newExperts } from '../../../data/experts.ts';
import { MEERA } from '../../../data/people.ts';
import type { Feature } from '../../../site.ts';
import { MEERAS_PATIENTS, newPatients } from '../booking/patientRecords.ts';
import { chatOf, doctorUser, patientUser, textContent } from './chatRecords.ts';
import { type Consultation, consultationsOf } from './consultationRecords.ts';
import { newPrescriptionPdf, newPrescriptionPictures } from './prescriptions.ts';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

interface Sample extends Partial<Consultation> {
  doctorId: number;
  patientId: number;
  daysAgo: number;
  minutes: number;
  /** The patient and the doctor by turns. */
  talk: readonly string[];
}

const [{ id: HERSELF }, { id: HER_SON }] = MEERAS_PATIENTS;

/**
 * As a function it gives each call its own objects and its own random prescription paths, so two
 * back ends in one process don't share records that routes change in place.
 */
const samples = (): Sample[] => [
  {
    id: 8001,
    doctorId: 7001,
    patientId: HERSELF,
    daysAgo: 2,
    minutes: 15.5,
    prescription: { pdf: newPrescriptionPdf(), hasProducts: true },
    talk: [
      'I have been losing more hair since the monsoon.',
      'That often passes. I will prescribe what helps it along.',
    ],
  },
  {
    id: 8002,
    doctorId: 7002,
    patientId: HER_SON,
    daysAgo: 9,
    minutes: 8.25,
    prescription: { pictures: newPrescriptionPictures(3) },
    opensWebPage: true,
    rating: 5,
    feedback: 'Explained clearly',
    talk: ['My son has dry patches on his elbows.', 'Nothing to worry about. I will write down how to care for them.'],
  },
  {
    id: 8003,
    doctorId: 7004,
    patientId: HERSELF,
    daysAgo: 20,
    minutes: 42,
    open: 400,
    prescription: { pdf: newPrescriptionPdf() },
    rating: 4,
    feedback: 'Listened to me',
    talk: ['I am tired all day, however long I sleep.', 'Let us go through your blood test together.'],
  },
];

/** What Meera has behind her when the back end starts. */
export const pastConsultations: Feature = (site) => {
  const owner = site.shared(newCustomers).find(MEERA.phoneNumber)!;
  // The names taken out here steer the loop. What remains in details are fields of the
  // consultation itself, its id included.
  for (const { doctorId, patientId, daysAgo, minutes, talk, ...details } of samples()) {
    const start = Date.now() - daysAgo * DAY;
    const after = (passed: number) => new Date(start + passed * MINUTE);
    // Details are spread last and so replace the defaults: 8003 brings 400 open beside the default
    // 199 paid. A session of 15.5 minutes ends 930,000 milliseconds after its start, and its
    // booking lies two minutes before it.
    const consultation = consultationsOf(site).add({
      owner,
      patient: site.shared(newPatients).find(owner, patientId)!,
      doctor: site.shared(newExperts).find(({ id }) => id === doctorId)!,
      status: 'COMPLETED',
      createdAt: after(-2),
      startedAt: after(0),
      endedAt: after(minutes),
      paid: 199,
      open: 0,
      source: 'experts',
      ...details,
    });
    // Even turns are the patient's. Turn 0 is dated minute 1 and turn 1 minute 2, well within the
    // shortest session of 8.25 minutes.
    for (const [turn, text] of talk.entries()) {
      const sender = turn % 2 === 0 ? patientUser(consultation) : doctorUser(consultation);
      chatOf(site).post(consultation, sender, textContent(text), after(turn + 1));
    }
  }
};
