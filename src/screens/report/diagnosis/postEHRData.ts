import { API_URL } from '@/config/apiUrl';
import { postData } from '@/session/launch-fetches';

import type { DiagnosisAnalyticsData } from './shape';

/** The customer has pressed a step's button, or only opened the card. */
export const PROVISIONAL = 'provisional';
export const SELF = 'self';
export const CONFIRM_CARD = 'confirmCard';

interface IDiagnosis extends DiagnosisAnalyticsData {
  type: typeof PROVISIONAL | typeof SELF;
  source: typeof CONFIRM_CARD;
}

type EhrDiagnosisRecord = Record<'concern' | 'category' | 'type' | 'source' | 'stage' | 'severity' | 'age', string>;

/** Writes a diagnosis into the customer's health record. Nothing depends on it, so a failure is only logged. */
export function postEHRData(diagnosis: IDiagnosis): Promise<unknown> {
  const record: EhrDiagnosisRecord = {
    concern: diagnosis.diagnosisConcern ?? '',
    category: diagnosis.diagnosisCategory ?? '',
    type: diagnosis.type,
    source: diagnosis.source,
    stage: diagnosis.diagnosisStage ?? '',
    severity: diagnosis.diagnosisSeverity ?? '',
    age: diagnosis.diagnosisAge ?? '',
  };
  return postData(API_URL.EHR_DIAGNOSIS, record).catch(() => undefined);
}
