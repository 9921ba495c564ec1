/*
 * Plays the doctor's side of a consultation. deedsOf binds a doctor's actions to one record, and
 * afterBooking, afterMessage and afterEnd queue some of them on timers, for the first two experts
 * only. A consultation goes from CONSULT_INITIATED through READING_CASE and CONSULT_IN_PROGRESS to
 * CONSULT_COMPLETED, and the prescription makes it COMPLETED. Since the patient may act while a
 * timer waits, steps that depend on the status check it when they run.
 */
import type { ConsultationStatus, CustomMessages } from '@/packages/second-opinion/shell/consultationRecord';

import { EXPERTS } from '../../../data/experts.ts';
import { newWallets } from '../../../payments/wallets.ts';
import type { Site } from '../../../site.ts';
import { chatOf, doctorUser, textContent } from './chatRecords.ts';
import type { Consultation } from './consultationRecords.ts';
import { newPrescriptionPdf } from './prescriptions.ts';

/** The third online expert does only what a test says. */
const [ATTENTIVE, DECLINING] = EXPERTS.map(({ id }) => id);

const ANSWERS = [
  'Thank you. Since when have you noticed this?',
  'I see. Do you take any medicine at the moment?',
  'That is common, and it can be treated. I will put what to do into your prescription.',
];

/** A waiting doctor doesn't keep the process alive. */
const later = (milliseconds: number, deed: () => void): void => void Object(setTimeout(deed, milliseconds)).unref?.();

/** All that a doctor's app can do. The record changes before the patient is told, or their poll would undo it. */
export function deedsOf(site: Site, consultation: Consultation) {
  const chat = chatOf(site);
  const doctor = doctorUser(consultation);

  // Returns false and tells nobody if the status isn't one of `from`. That keeps late timers
  // harmless: if the patient withdrew within the first three seconds, decline finds
  // PATIENT_REJECTED, and the refund isn't made a second time.
  function move(from: ConsultationStatus[], to: ConsultationStatus, type: CustomMessages, extra?: object): boolean {
    if (!from.includes(consultation.status)) return false;
    consultation.status = to;
    const customData = { doctorId: consultation.doctor.id, consultationId: consultation.id, type, ...extra };
    chat.sendCustom({
      sender: doctor,
      receiverId: String(consultation.patient.id),
      type: 'custominteractive',
      customData,
    });
    return true;
  }

  return {
    accept: (): void => {
      if (!move(['CONSULT_INITIATED'], 'READING_CASE', 'DOCTOR_ACCEPTED')) return;
      const message = `${doctor.name} joined`;
      chat.post(consultation, doctor, { category: 'action', type: 'groupMember', action: 'joined', message });
    },
    decline: (): void => {
      if (move(['CONSULT_INITIATED', 'READING_CASE'], 'DOCTOR_REJECTED', 'DOCTOR_REJECTED')) refund(site, consultation);
    },
    start: (): void => {
      // One moment serves both the message and the record, so the app and the back end count the
      // session from the same time.
      const now = new Date();
      const extra = { startedAt: now.toISOString() };
      if (move(['READING_CASE'], 'CONSULT_IN_PROGRESS', 'DOCTOR_READING_CASE_DONE', extra))
        consultation.startedAt = now;
    },
    say: (text: string): void => void chat.post(consultation, doctor, textContent(text)),
    /** `path` is one of this back end. */
    show: (type: 'image' | 'video' | 'file' | 'audio', path: string): void =>
      void chat.post(consultation, doctor, {
        category: 'message',
        type,
        attachment: { url: path, name: path.split('/').at(-1) },
      }),
    call: (): void => chat.ring(consultation),
    hangUp: (): void => {
      // The chat's calls span all consultations, hence the comparison by object. The status is
      // read once per call, so one that has just been cancelled isn't also ended. A call in
      // another state is left as it is.
      for (const { sessionId, status, consultation: called } of chat.calls.values()) {
        if (called !== consultation) continue;
        if (status === 'initiated') chat.changeCall(sessionId, 'cancelled');
        if (status === 'ongoing') chat.changeCall(sessionId, 'ended');
      }
    },
    end: (): void => {
      if (!move(['CONSULT_IN_PROGRESS'], 'CONSULT_COMPLETED', 'DOCTOR_SESSION_DONE')) return;
      consultation.endedAt = new Date();
      afterEnd(site, consultation);
    },
    /** It closes a session that has ended. */
    prescribe: (): void => {
      // The new object replaces an earlier prescription, whose address then no longer leads to
      // this record. It has no hasProducts, so the summary lists no products for it.
      consultation.prescription = { pdf: newPrescriptionPdf() };
      // During a session the status must stay CONSULT_IN_PROGRESS, or `end` would refuse to move
      // on.
      if (consultation.endedAt) consultation.status = 'COMPLETED';
    },
    /** The data of the custom messages that the doctor has had from this patient. */
    heard: () =>
      chat
        .inboxOf(doctor.uid)
        .flatMap((event) => (event.kind === 'custom' ? [event.message] : []))
        .filter(({ sender }) => sender.uid === String(consultation.patient.id))
        .map(({ customData }) => customData),
  };
}
export type Deeds = ReturnType<typeof deedsOf>;

/**
 * Clearing `paid` makes a second refund worth 0, and the bill of a refunded consultation with
 * nothing open comes to 0 as well.
 */
export function refund({ shared }: Site, consultation: Consultation): void {
  shared(newWallets).change(consultation.owner, consultation.paid);
  consultation.paid = 0;
}

export function afterBooking(site: Site, consultation: Consultation): void {
  const deeds = deedsOf(site, consultation);
  if (consultation.doctor.id === DECLINING) later(3000, deeds.decline);
  // With other experts nothing more is queued, so a test can drive the consultation through
  // deedsOf by itself.
  if (consultation.doctor.id !== ATTENTIVE) return;
  // Both delays count from the booking, which leaves five seconds of READING_CASE. `start` needs
  // that status, so it has to come after `accept`.
  later(3000, deeds.accept);
  later(8000, deeds.start);
}

export function afterMessage(site: Site, consultation: Consultation, text: string): void {
  if (consultation.doctor.id !== ATTENTIVE) return;
  const deeds = deedsOf(site, consultation);
  // The number of texts this doctor has sent picks the next answer, and the remainder makes the
  // answers go round: after 0 texts comes the first, after 4 the second.
  const said = chatOf(site)
    .messagesOf(consultation)
    .filter(({ type, sender }) => type === 'text' && sender.uid === String(ATTENTIVE));
  // Only the whole word counts, in any case: "Call me" asks for a call, "recall" and "called"
  // don't.
  const wantsCall = /\bcall\b/i.test(text);
  later(300, () => {
    deeds.say(wantsCall ? 'Of course, I am calling you now.' : ANSWERS[said.length % ANSWERS.length]!);
    if (wantsCall) deeds.call();
  });
}

export function afterEnd(site: Site, consultation: Consultation): void {
  // The ten seconds leave the consultation at CONSULT_COMPLETED for a while, before prescribe
  // finds endedAt set and closes it.
  if (consultation.doctor.id === ATTENTIVE) later(10_000, deedsOf(site, consultation).prescribe);
}
