import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';

import type { ConsultationStatus } from '@/packages/second-opinion/shell/consultationRecord';

import type { Expert } from '../../../data/experts.ts';
import type { Person } from '../../../data/people.ts';
import type { Site } from '../../../site.ts';
import type { Patient } from '../booking/patientRecords.ts';

/** What a consultation can be booked for, in rupees. */
export const PRICES = [99, 199] as const;

export interface Consultation {
  /** As a text also the id of its group at the chat service. */
  id: number;
  owner: Person;
  patient: Patient;
  doctor: Expert;
  status: ConsultationStatus;
  createdAt: Date;
  startedAt?: Date;
  endedAt?: Date;
  /** In rupees: what the wallet has paid, and what is still open. */
  paid: number;
  open: number;
  category?: string;
  language?: string;
  source?: string;
  /** Paths on this back end. */
  prescription?: { pdf?: string; pictures?: readonly string[]; hasProducts?: boolean };
  /** In "Chats" it opens the web page, and not the payment summary. */
  opensWebPage?: boolean;
  rating?: number;
  feedback?: string;
  remarks?: string;
  lastActivityAt?: Date;
}

const RUNNING: ReadonlySet<ConsultationStatus> = new Set(['CONSULT_INITIATED', 'READING_CASE', 'CONSULT_IN_PROGRESS']);

export const isRunning = ({ status }: Consultation): boolean => RUNNING.has(status);

export const wantsFeedback = ({ endedAt, feedback }: Consultation): boolean =>
  Boolean(endedAt) && feedback === undefined;

function newConsultations() {
  const all: Consultation[] = [];
  const find = (id: unknown) => all.find((consultation) => String(consultation.id) === String(id));
  return {
    find,
    all: () => [...all],
    withFile: (path: string) =>
      all.find(({ prescription }) => prescription?.pdf === path || prescription?.pictures?.includes(path)),
    /** The latest first. */
    of: (customer: Person) =>
      all
        .filter(({ owner }) => owner.id === customer.id)
        .toSorted((a, b) => +b.createdAt - +a.createdAt || b.id - a.id),
    /** Ids count from 9001. A sample brings a lower one. */
    add(details: Omit<Consultation, 'id'> & { id?: number }): Consultation {
      const consultation = { id: Math.max(9000, ...all.map(({ id }) => id)) + 1, ...details };
      all.push(consultation);
      return consultation;
    },
    /** For a route with ":id" behind `only`. Another customer's consultation is refused like one that isn't there. */
    askedFor: (c: Context): Consultation => {
      const consultation = find(c.req.param('id'));
      if (consultation && consultation.owner.id === (c.get('customer') as Person).id) return consultation;
      throw new HTTPException(404, { message: 'There is no such consultation.' });
    },
  };
}

export const consultationsOf = ({ shared }: Site) => shared(newConsultations);

/** What opens a consultation's payment summary. */
export const paymentSummaryCta = ({ id }: Consultation, action: 'APP_NAV' | 'REPLACE_NAV', label = '') => ({
  label,
  action,
  actionData: { path: 'SOPatientConsultationPaymentSummary', consultationId: id },
});
